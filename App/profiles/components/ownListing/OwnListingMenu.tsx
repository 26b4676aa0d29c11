/*
 * Shows the actions an owner has for one listing. The status and kind read from the store go to
 * getOwnListingMenu, which answers with the items to show and their order, and a table gives each
 * item its icon, label and handler. Editing, copying and changes of status go through run under a
 * task name. Unlisting something for sale and flipping to free first open a tray, and as one state
 * value names the open tray, the two cannot be open together.
 */
import {type ComponentProps, useState} from 'react'
import {View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {origin} from '@/analytics/vocabulary'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {ArticleShare} from '@/listing/components/ArticleShare'
import {getArticle, readArticles} from '@/listing/state/article'
import {isSell} from '@/listing/state/kinds'
import {ARTICLE_STATUS} from '@/listing/state/status'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {redirectToArticle} from '@/navigation/redirects/articles'
import {isWeb} from '@/platform/checks'
import {MenuItem} from '@/ui/MenuItem'
import {changeStatus, copyListing, editListing, flipToFree, showConversations} from '../../state/manageListing'
import {getOwnListingMenu, type OwnListingItem, pickedUpLabel} from '../../state/ownListingMenu'
import type {RunTask} from '../useOneTask'
import {FlipToFreeOverlay} from './FlipToFreeOverlay'
import {UnlistReasons} from './UnlistReasons'

/** What the owner of a listing can do with it, by how it stands. */
export function OwnListingMenu({id, run}: {id: number; run: RunTask}) {
  const t = useTexts('scenes.settingsUserArticles')
  const dispatch = useDispatch()
  const status = useSelector((state) => readArticles(state, 'items', id, 'status'))
  const kind = useSelector((state) => subcategoryFromArticle(getArticle(state, id)))
  const [tray, setTray] = useState<'unlist' | 'flipToFree'>()
  const closeTray = () => setTray(undefined)

  // Serves two rows, edit and relist: a listing is put up again by way of the same editing task.
  const edit = () => run('handleSetEditable', editListing(id))
  // Also stands behind relistCopy, which has the same label as relist but runs copyListing instead
  // of editListing.
  const copy = () => run('handleClone', copyListing(id))
  // Runs at once for a listing that is not for sale. For one that is, the row opens the tray of
  // reasons, and this runs after a reason was submitted.
  const unlist = () => run('handleUpdateArticle', changeStatus(id, ARTICLE_STATUS.INACTIVE))
  // The press is tracked before the tray opens, so it is counted even when the user then closes
  // the tray without submitting.
  const askAboutFlip = () => {
    const about = {article_id: id, origin: origin.ARTICLE_MANAGEMENT}
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.PRESS_FLIP_TO_FREE, about)
    setTray('flipToFree')
  }
  // The type asks for a row for every item but 'share', so a new member of OwnListingItem does not
  // compile until it has an entry here.
  const rows: Record<Exclude<OwnListingItem, 'share'>, ComponentProps<typeof MenuItem>> = {
    edit: {icon: 'pencil', label: t('edit'), arrow: true, onPress: edit},
    clone: {icon: 'paper', label: t('clone'), onPress: copy},
    view: {icon: 'eye', label: t('view'), arrow: true, onPress: () => redirectToArticle(id)},
    conversations: {
      icon: 'conversations',
      label: t('conversations'),
      arrow: true,
      onPress: () => dispatch(showConversations(id)),
    },
    markPickedUp: {
      icon: 'check',
      label: t(pickedUpLabel(kind)),
      onPress: () => run('handleUpdateArticle', changeStatus(id, ARTICLE_STATUS.PICKUP_ARRANGED)),
    },
    unlist: {icon: 'reply', label: t('unlist'), onPress: isSell(kind) ? () => setTray('unlist') : unlist},
    relist: {icon: 'reply', label: t('relist'), onPress: edit},
    relistCopy: {icon: 'reply', label: t('relist'), onPress: copy},
    flipToFree: {icon: 'cardsWithHeart', label: t('flipToFree.title'), newFeature: true, onPress: askAboutFlip},
  }
  const items = getOwnListingMenu(status, kind)
  return (
    <View>
      {items.map((item) => {
        // The table has no 'share' row, so this test also narrows the type for the lookup. Sharing
        // draws a component of its own, and nothing on the web.
        if (item !== 'share') return <MenuItem key={item} {...rows[item]} />
        return !isWeb() && <ArticleShare key={item} id={id} type="menu" />
      })}
      {isSell(kind) && items.includes('unlist') && (
        <UnlistReasons
          articleId={id}
          kind={kind}
          visible={tray === 'unlist'}
          toggle={closeTray}
          onSubmit={() => {
            // UnlistReasons tells its tray not to hide on submit, so the tray has to be closed
            // here.
            closeTray()
            unlist()
          }}
        />
      )}
      {items.includes('flipToFree') && (
        <FlipToFreeOverlay
          visible={tray === 'flipToFree'}
          toggle={closeTray}
          submit={() => {
            closeTray()
            run('handleFlipToFree', flipToFree(id))
          }}
        />
      )}
    </View>
  )
}
