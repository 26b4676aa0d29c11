import {QueryClient, QueryClientProvider} from '@tanstack/react-query'
import {type ReactNode, useEffect, useState} from 'react'
import {useSelector} from 'react-redux'
import type {RootState} from '@/core/store/types'

/** The server data that screens ask for by key. It leaves with the person who was signed in. */
export function QueryCache({children}: {children: ReactNode}) {
  const [client] = useState(() => new QueryClient())
  const accessToken = useSelector(({authentication}: RootState) => authentication.accessToken)
  useEffect(() => {
    if (!accessToken) client.clear()
  }, [client, accessToken])
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>
}
