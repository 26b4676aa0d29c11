import {QueryClient, QueryClientProvider} from '@tanstack/react-query'
import {type ReactNode, useEffect, useState} from 'react'
import {onRecovery} from './recovery'

/** The server data that screens ask for by key. It surrounds the signed-in screens, and so leaves with the person. */
export function QueryCache({children}: {children: ReactNode}) {
  const [client] = useState(() => new QueryClient())
  useEffect(
    () => onRecovery(() => client.refetchQueries({type: 'active', predicate: ({state}) => state.status === 'error'})),
    [client],
  )
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>
}
