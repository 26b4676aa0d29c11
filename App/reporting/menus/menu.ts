import type {TextKey, Translate} from '@/core/i18n/t'
import type {Dispatch, GetState} from '@/core/store/types'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {createReport, type ReportedId} from '../state/createReport'
import {reportTypes} from '../state/reportTypes'

/** What a report is about, as the screen that starts it knows it. */
export interface ReportMeta {
  /** Of what is reported. */
  id?: ReportedId
  /** Who wrote the reported message. */
  userId?: ReportedId
  [detail: string]: unknown
}

export interface ReportContext {
  meta: ReportMeta
  dispatch: Dispatch
  getState: GetState
}

export interface ActionContext extends ReportContext {
  triggerOptions: (route: string, context: ReportContext, t: Translate) => void
}

export interface ReportOption {
  title: string
  action: (context: ActionContext) => void
  destructiveButton?: boolean
}

export interface ReportMenu {
  title?: string
  options: readonly ReportOption[]
}

/** Menus by the key that opens them. They are built each time they show, in the language of that moment. */
export type RouteTable = Readonly<Record<string, (t: Translate) => ReportMenu>>

type Entry = (t: Translate) => ReportOption

/** A menu with a title and its entries, first to last. */
export const menu =
  (title: TextKey, ...entries: readonly Entry[]) =>
  (t: Translate): ReportMenu => ({title: t(title), options: entries.map((entry) => entry(t))})

type Kinds = Omit<typeof reportTypes, 'event'>

/** Makes the entries that report one kind of content: `report('…', 'money', 'scam')`. */
export const reports =
  <Kind extends keyof Kinds>(kind: Kind) =>
  <Reason extends Exclude<keyof Kinds[Kind], 'type'>>(
    title: TextKey,
    reason: Reason,
    description: Kinds[Kind][Reason] extends {description: infer Descriptions} ? keyof Descriptions : never,
  ): Entry => {
    const {type} = reportTypes[kind]
    const group = reportTypes[kind][reason] as {name: string; description: Record<PropertyKey, string>}
    const code = group.description[description] ?? ''
    return (t) => ({
      title: t(title),
      action: ({meta, dispatch}) => void dispatch(createReport(type, meta.id ?? '', group.name, code)),
    })
  }

/** An entry that leads to a further menu about the same thing. */
export const opens =
  (title: TextKey, route: string, destructiveButton?: true): Entry =>
  (t) => ({
    title: t(title),
    destructiveButton,
    action: ({triggerOptions, ...context}) => triggerOptions(route, context, t),
  })

/** An entry that opens a help page, and the same menu again behind it. */
export const helps =
  (title: TextKey, url: TextKey, route: string): Entry =>
  (t) => ({
    title: t(title),
    action: ({triggerOptions, ...context}) => {
      context.dispatch(redirectToExternalUrl(t(url), false))
      triggerOptions(route, context, t)
    },
  })
