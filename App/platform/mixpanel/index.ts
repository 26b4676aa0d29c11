/*
 * Starts the library when a client is made, and hands it to clientOf only once init has finished.
 */
import {Mixpanel} from 'mixpanel-react-native'
import {clientOf} from './client'
import type {CreateMixpanelClient} from './types'

export const createMixpanelClient: CreateMixpanelClient = (token) =>
  clientOf(async () => {
    if (!token) return undefined
    const mixpanel = new Mixpanel(token, true)
    await mixpanel.init()
    return mixpanel
  })
