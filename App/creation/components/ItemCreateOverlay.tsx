/*
 * Opens a tray with one row per kind of thing that can be added, while the `visible` part of the
 * `itemCreate` preference is set in the store. The outer component reads just that flag, so the
 * texts and rows are built no earlier than the menu opens. Pressing a row runs its own lead, which
 * either navigates directly or dispatches an action, and then dispatches the toggle that takes the
 * menu away. The event row depends on a feature flag and is the one row here that hands over an
 * analytics event.
 */
import {StyleSheet} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {showEventsFeature} from '@/core/config/featureFlags'
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {Subcategory} from '@/listing/state/kinds'
import {createStory} from '@/navigation/actionButton/internalLinks'
import {redirectToArticleCreateDisclaimer, redirectToArticleCreateType} from '@/navigation/redirects/articles'
import {redirectToEventCreate} from '@/navigation/redirects/community'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {ringInside} from '@/ui/focusRing'
import {
  ICON_CREATE_BORROW,
  ICON_CREATE_EVENT,
  ICON_CREATE_FREE,
  ICON_CREATE_SELL,
  ICON_CREATE_STORY,
  ICON_CREATE_WANTED,
} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import {openForm} from '../state/openForm'
import {toggleItemCreate} from '../state/toggleItemCreate'
import {ItemCreateRow} from './ItemCreateRow'

/** The menu from which people add something. It rises over whatever is shown. */
export function ItemCreateOverlay() {
  const isVisible = useSelector((state) => readPreferences(state, 'itemCreate', 'visible'))
  return isVisible ? <Menu /> : null
}

function Menu() {
  const t = useTexts('components.itemCreateOverlay')
  const dispatch = useDispatch()
  // The action carries no target state, so this counts on the menu being open. That holds because
  // `Menu` is mounted only while the flag is set.
  const close = () => dispatch(toggleItemCreate())
  // The name selects both texts: `free` reads `free.header` and `free.subheader`. A new name
  // therefore needs both keys in the translations.
  const row = (name: 'free' | 'sell' | 'borrow' | 'wanted' | 'story' | 'event', lead: () => void) => ({
    header: t(`${name}.header`),
    subheader: t(`${name}.subheader`),
    // The next screen is there before the menu goes.
    redirect: () => {
      // A lead that throws keeps `close` from running, so the menu stays up.
      lead()
      close()
    },
  })
  // `visible` can be constant because the parent unmounts the whole tray once the flag is cleared.
  // The help link at the end does not go through `row`, so pressing it dispatches no toggle.
  return (
    <TrayOverlay visible toggle={close}>
      <ItemCreateRow icon={ICON_CREATE_FREE} {...row('free', () => redirectToArticleCreateType())} />
      <ItemCreateRow icon={ICON_CREATE_SELL} {...row('sell', () => redirectToArticleCreateDisclaimer())} />
      <ItemCreateRow icon={ICON_CREATE_BORROW} {...row('borrow', () => dispatch(openForm(Subcategory.BORROW)))} />
      <ItemCreateRow
        icon={ICON_CREATE_WANTED}
        {...row('wanted', () => dispatch(openForm(Subcategory.WANTED_PRODUCT)))}
      />
      <ItemCreateRow icon={ICON_CREATE_STORY} {...row('story', () => dispatch(createStory))} />
      {showEventsFeature() ? (
        <ItemCreateRow
          icon={ICON_CREATE_EVENT}
          event={ANALYTICS_EVENTS.EVENT_CREATE_STARTED}
          eventParams={{origin: 'item-create-menu'}}
          {...row('event', () => redirectToEventCreate())}
        />
      ) : null}
      <Pressable
        {...ringInside}
        accessibilityRole="link"
        onPress={() => dispatch(redirectToExternalUrl(links.ARTICLE_CREATE_HELP))}
        style={styles.help}
      >
        <Text align="center" weight="medium" color="darkGrey">
          {t('help.header')}
        </Text>
      </Pressable>
    </TrayOverlay>
  )
}

const styles = StyleSheet.create({
  help: {padding: metrics.spacing, backgroundColor: metrics.colors.paleGrey},
})
