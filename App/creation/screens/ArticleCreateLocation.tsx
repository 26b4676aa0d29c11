import {useEffect} from 'react'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {SetLocation} from '@/discovery/map/SetLocation'
import {firstLocation} from '@/discovery/state/firstLocation'
import {redirectToArticleEdit} from '@/navigation/redirects/articles'
import {goBack} from '@/navigation/redirects/redirect'
import {useParams} from '@/navigation/routeParams'
import type {Coordinate} from '@/platform/map/types'
import {readForm} from '../state/form'
import {getPickupPoint, setArticlePickupLocation} from '../state/pickupLocation'

/** Where people move the pin to the place at which they hand things over. */
export function ArticleCreateLocation() {
  const t = useTexts('scenes.articleCreateLocation')
  const dispatch = useDispatch()
  const {id: listingId = null} = useParams('ArticleCreateLocation')
  const start = firstLocation(useSelector(getPickupPoint))
  const id = useSelector((state) => readForm(state, 'id'))
  const setLocation = async ({latitude, longitude}: Coordinate) => {
    await dispatch(setArticlePickupLocation(latitude, longitude))
    if (id === null) goBack()
    else redirectToArticleEdit(id)
  }
  const isHeld = id === listingId
  // After a reload the form beneath may still have to fetch its listing, which it may not get.
  useEffect(() => {
    if (!isHeld) goBack()
  }, [isHeld])
  return <SetLocation initialRegion={start} label={t('save')} onSetLocation={setLocation} />
}
