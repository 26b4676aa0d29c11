import {clientOf} from './client'
import type {CreateMixpanelClient} from './types'

// The library is fetched after the first screen, and only by builds that have a project token.
export const createMixpanelClient: CreateMixpanelClient = (token) =>
  clientOf(async () => {
    if (!token) return undefined
    const {Mixpanel} = await import('mixpanel-react-native')
    const mixpanel = new Mixpanel(token, true, false)
    await mixpanel.init()
    return mixpanel
  })
