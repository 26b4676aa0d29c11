import {useRef} from 'react'
import {View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {wait} from '@/core/wait'
import {ArticleShare} from '@/listing/components/ArticleShare'
import {navigationService} from '@/navigation/navigationService'
import {redirectToArticleEdit} from '@/navigation/redirects/articles'
import {closeSuccessModal} from '@/navigation/screens/closeSuccessModal'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {ARROW_RIGHT} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'
import {cloneArticle} from '../state/cloneArticle'
import {setEditable} from '../state/setEditable'
import {toggleItemCreate} from '../state/toggleItemCreate'

const log = logger('app:components:article-create-success')

/** Lets the store take the copy in before the form asks for it. */
export const CLONE_WAIT_TIME = 20

const arrow = (
  <Image source={ARROW_RIGHT} resizeMode="contain" style={{width: 22, height: 22, marginRight: metrics.halfSpacing}} />
)

/** What to do after a listing was saved: share it, start another, or begin with a copy of it. */
export function ArticleCreateSuccess({id}: {id: number}) {
  const t = useTexts('components.articleCreateSuccess')
  const dispatch = useDispatch()
  const isCopying = useRef(false)

  const createNew = () => {
    dispatch(toggleItemCreate())
    closeSuccessModal()
  }
  const copy = async () => {
    if (isCopying.current) return
    isCopying.current = true
    const isStillThere = navigationService.watchFront()
    try {
      const newId = await dispatch(cloneArticle(id))
      await wait(CLONE_WAIT_TIME)
      // Whoever has gone elsewhere meanwhile is not called back.
      if (!isStillThere()) return
      await dispatch(setEditable(newId, true, false))
      // First, as the way back from the copy must not lead here.
      closeSuccessModal()
      redirectToArticleEdit(newId)
    } catch (failure) {
      log(`Failed to copy article ${id}`)
      tellFailure(failure)
    } finally {
      isCopying.current = false
    }
  }

  return (
    <View style={{gap: metrics.spacing}}>
      <ArticleShare id={id} type="button" />
      <Button leftContent={arrow} onPress={createNew}>
        {t('create')}
      </Button>
      <Button leftContent={arrow} onPress={copy}>
        {t('copy')}
      </Button>
    </View>
  )
}
