/*
 * Draws the row of icon buttons in the header of the browse list and sends each press to its
 * redirect. The dot on the bell follows the store, while the labels come from the translator. The
 * redirects are wrapped in arrow functions so that the press event does not reach them as an
 * argument.
 */
import type {ReactNode} from 'react'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {HeaderButton} from '@/ui/HeaderButton'
import {HeaderButtons} from '@/ui/HeaderButtons'
import {ICON_ARTICLES_MAP_BLACK, ICON_SEARCH_BLACK, NOTIFICATION_BELL} from '@/ui/images'
import {redirectToArticleSearch, redirectToMapAll} from './redirects/articles'
import {redirectToActivityStream} from './redirects/community'
import {hasUnreadActivity} from './unread'

/** The ways from the browse list to elsewhere. The button of the menu comes last, as `children`. */
export function BrowseButtons({children}: {children: ReactNode}) {
  const {t} = useTranslator()
  // Selecting the finished answer rather than the activity itself means that the row draws again
  // only when the dot has to appear or vanish.
  const unread = useSelector(hasUnreadActivity)
  // The buttons show nothing but icons, so a screen reader depends on the translated labels to
  // tell them apart.
  return (
    <HeaderButtons>
      <HeaderButton
        icon={NOTIFICATION_BELL}
        dot={unread}
        accessible
        accessibilityLabel={t('scenes.activityStream.title')}
        onPress={() => redirectToActivityStream()}
      />
      <HeaderButton
        icon={ICON_SEARCH_BLACK}
        accessible
        accessibilityLabel={t('components.search.icon.accessibilityLabel')}
        onPress={() => redirectToArticleSearch()}
      />
      <HeaderButton
        icon={ICON_ARTICLES_MAP_BLACK}
        accessible
        accessibilityLabel={t('components.map.icon.accessibilityLabel')}
        onPress={() => redirectToMapAll()}
      />
      {children}
    </HeaderButtons>
  )
}
