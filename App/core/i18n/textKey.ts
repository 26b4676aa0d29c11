import type {featureTexts, LaterTexts} from './featureTexts'
import type {startTexts} from './resources'

/** Every table of texts, whenever it loads. */
type Table = (typeof startTexts)[number] | (typeof featureTexts)[number] | LaterTexts

/** The engine picks among the forms of a plural itself. */
type WithoutForm<Segment extends string> = Segment extends `${infer Name}_${'zero' | 'one' | 'other'}` ? Name : Segment

type KeysOf<Part> = Part extends unknown
  ? {
      [Segment in keyof Part & string]: Part[Segment] extends string
        ? WithoutForm<Segment>
        : `${Segment}.${KeysOf<Part[Segment]>}`
    }[keyof Part & string]
  : never

type BranchesOf<Part> = Part extends unknown
  ? {
      [Segment in keyof Part & string]: Part[Segment] extends string
        ? never
        : Segment | `${Segment}.${BranchesOf<Part[Segment]>}`
    }[keyof Part & string]
  : never

/** The dotted path of a text, such as "scenes.login.title". */
export type TextKey = KeysOf<Table>

/** The dotted path of a group of texts, such as "scenes.login". */
export type TextBranch = BranchesOf<Table>

/** What follows a group's path in the keys of its texts. */
export type KeyBelow<Branch extends TextBranch> = TextKey extends infer Key
  ? Key extends `${Branch}.${infer Rest}`
    ? Rest
    : never
  : never
