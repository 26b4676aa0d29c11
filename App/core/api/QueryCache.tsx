import {QueryClient, QueryClientProvider} from '@tanstack/react-query'
import {type ReactNode, useEffect, useState} from 'react'
import {onRecovery} from './recovery'

// Requests tell by themselves when they do not get through, and a recovery repeats them: nobody waits without a word.
const always = {networkMode: 'always', retry: false} as const
const defaultOptions = {queries: always, mutations: always}

/** The server data that screens ask for by key. It surrounds the signed-in screens, and so leaves with the person. */
export function QueryCache({children}: {children: ReactNode}) {
  const [client] = useState(() => new QueryClient({defaultOptions}))
  useEffect(
    () => onRecovery(() => client.refetchQueries({type: 'active', predicate: ({state}) => state.status === 'error'})),
    [client],
  )
  // What is left would wait for its end in timers.
  useEffect(() => () => client.clear(), [client])
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>
}
