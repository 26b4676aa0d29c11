import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToBrowse} from '@/navigation/redirects/articles'
import {Gone} from '@/ui/Gone'

/** Stands in place of a listing that is no longer there, or never was. */
export function GoneArticle() {
  const t = useTexts('scenes.articleDetail.gone')
  const dispatch = useDispatch()
  return (
    <Gone title={t('title')} button={t('button')} onPress={() => dispatch(redirectToBrowse())}>
      {t('body')}
    </Gone>
  )
}
