import {CommonActions, useNavigation} from '@react-navigation/native'
import type {StackNavigationProp} from '@react-navigation/stack'
import {useEffect} from 'react'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import type {ParamList} from '@/navigation/routeParams'

const {ARTICLE_DETAILS, ARTICLE_OFFER} = ROUTE_NAMES

/**
 * After an offer the way back from its thread leads to the listing. The page of the offer, which is made, is taken out
 * from under the thread as soon as that covers it.
 */
export function useWayBack() {
  const navigation = useNavigation<StackNavigationProp<ParamList, 'Messages'>>()
  useEffect(
    () =>
      navigation.addListener('transitionEnd', () => {
        const state = navigation.getState()
        const [listing, offer] = state.routes.slice(-3).map(({name}) => name as string)
        if (listing !== ARTICLE_DETAILS || offer !== ARTICLE_OFFER) return
        const routes = state.routes.toSpliced(-2, 1)
        navigation.dispatch(CommonActions.reset({...state, routes, index: routes.length - 1}))
      }),
    [navigation],
  )
}
