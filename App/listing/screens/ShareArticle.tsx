/*
 * Offers two ways to share a listing, the system's share dialog and a Nextdoor link, and records
 * their use through `record`. The listing is read from the store by the route's `articleId`;
 * failures of either way are logged and not shown.
 */
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {useParams} from '@/navigation/routeParams'
import {share} from '@/platform/share'
import {openUrl} from '@/platform/urlOpener'
import {ShareItemModal} from '../components/ShareItemModal'
import {getArticle} from '../state/article'
import {getArticleLink, getNextDoorSharedContent, getShareURL, socialShare} from '../state/share'
import {subcategoryFromArticle} from '../state/subcategory'

const log = logger('components:activity-share')

/** The ways to tell others about a listing. */
export function ShareArticle() {
  const {articleId = 0} = useParams('ShareArticleModal')
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const article = useSelector((state) => getArticle(state, articleId))

  // `|| undefined` also drops a collection id of 0, which is the default id and stands for no
  // collection.
  const record = (isNextDoor: boolean) =>
    dispatch(
      socialShare({
        articleId,
        subcategory: subcategoryFromArticle(article),
        collectionId: article?.collectionId || undefined,
        isNextDoor,
      }),
    )
  const handleShareBtnPress = async () => {
    const title = t('components.articleShare.title')
    const message = t('components.articleShare.message', {link: getArticleLink(articleId)})
    try {
      // Recorded only after the dialog reports "shared", so closing it without sharing does not
      // count.
      if ((await share({title, message}, {dialogTitle: title})) === 'shared') record(false)
    } catch (failure) {
      log('Nothing could be shared', failure)
    }
  }
  const handleNextdoorBtnPress = async () => {
    // Recorded on the press itself, before the link is opened, because `openUrl` is not asked for
    // a result.
    record(true)
    try {
      await openUrl(getShareURL(articleId, getNextDoorSharedContent(article, t)))
    } catch (failure) {
      log('The neighbourhood network did not open', failure)
    }
  }
  return <ShareItemModal handleShareBtnPress={handleShareBtnPress} handleNextdoorBtnPress={handleNextdoorBtnPress} />
}
