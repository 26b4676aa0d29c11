import {type ComponentType, isValidElement, type ReactNode} from 'react'

/** Marks an emphasised piece of a text. */
export const DEFAULT_SPLIT = '**'
/** Marks a link inside a text. */
export const LINK_SPLIT = '||'

/**
 * Cuts a text at a marker and draws every second piece with the given component. Lists are handled entry by entry;
 * what is no text stays as it is. An unclosed marker marks the whole rest of the text.
 */
export function em<P extends {children?: ReactNode}>(
  content: ReactNode,
  Marked: ComponentType<P>,
  props: NoInfer<P>,
  marker: string = DEFAULT_SPLIT,
): ReactNode {
  if (Array.isArray(content)) return content.map((entry) => em(entry, Marked, props, marker))
  if (typeof content !== 'string') return content
  return content.split(marker).map((piece, index) =>
    index % 2 === 0 ? (
      piece
    ) : (
      <Marked key={String(index)} {...props}>
        {piece}
      </Marked>
    ),
  )
}

const markupTexts = new WeakSet<object>()

/** Registers a component that draws marked-up text inside a `Text`, which is then read out by its raw content. */
export function markupText<C extends object>(component: C): C {
  markupTexts.add(component)
  return component
}

/** What a screen reader says for the content of a `Text`. */
export function spokenText(content: ReactNode): string | undefined {
  if (isValidElement<{children?: ReactNode}>(content) && markupTexts.has(content.type as object)) {
    return spokenText(content.props.children)
  }
  if (typeof content === 'string') return content
  if (typeof content === 'number') return String(content)
  if (Array.isArray(content)) return content.find((entry) => typeof entry === 'string')
  return undefined
}
