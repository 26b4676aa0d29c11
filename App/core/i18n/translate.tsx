import {type ComponentType, type ReactNode, useCallback} from 'react'
import {appConnect} from '@/core/store/appConnect'
import type {RootState} from '@/core/store/types'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import type {TextProps} from '@/ui/Text'
import {withLinks} from './linkText'
import {type TextKey, type TextValues, useTranslator} from './t'

/** Like `t`, but links in the text come back as pressable pieces, to be placed inside a text element. */
export type LinkTranslate = (key: TextKey, values?: TextValues, textProps?: TextProps) => ReactNode

export interface TranslateProps {
  t: LinkTranslate
  redirectToExternalUrl: (url: string, inApp?: boolean) => void
}

// biome-ignore lint/suspicious/noExplicitAny: as the store binding declares them; each caller's own types come through.
type Creators = Record<string, (...args: any[]) => unknown>
type Outer<Props, Given> = Omit<Props, keyof Given | keyof TranslateProps>
type WithOptions = {navigationOptions?: unknown}

/**
 * Connects a component to the store and the texts, and gives it what nearly every screen needs besides:
 * a `t` that understands links, and the action that opens an outside page.
 */
export function translate<Selected, Actions extends Creators>(
  // biome-ignore lint/suspicious/noExplicitAny: the component's own properties, which the caller knows.
  selector: (state: RootState, ownProps: any) => Selected,
  actions: Actions = {} as Actions,
  linkStyle: TextProps = {color: 'pink'},
) {
  const creators = Object.assign(actions, {redirectToExternalUrl})

  return <Props extends object>(Component: ComponentType<Props>) => {
    function LinkWrapper(props: Omit<TranslateProps, 't'>) {
      const {t: lookUp} = useTranslator()
      const open = props.redirectToExternalUrl
      const t = useCallback<LinkTranslate>(
        (key, values, textProps) => withLinks(lookUp(key, values), {open, linkStyle, textProps}),
        [lookUp, open],
      )
      return <Component {...(props as unknown as Props)} t={t} />
    }
    const Connected = appConnect(selector, creators)(LinkWrapper as ComponentType<never>)

    function Translated(props: Outer<Props, Selected & Actions>) {
      useTranslator()
      return <Connected {...(props as object)} />
    }
    Translated.displayName = `Translated(${Component.displayName ?? Component.name})`
    return Object.assign(Translated, {navigationOptions: (Component as WithOptions).navigationOptions})
  }
}
