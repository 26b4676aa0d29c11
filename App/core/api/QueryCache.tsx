import {QueryClient, QueryClientProvider} from '@tanstack/react-query'
import {type ReactNode, useState} from 'react'

/** The server data that screens ask for by key. It surrounds the signed-in screens, and so leaves with the person. */
export function QueryCache({children}: {children: ReactNode}) {
  const [client] = useState(() => new QueryClient())
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>
}
