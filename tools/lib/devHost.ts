import proxy from '@fastify/http-proxy'
import Fastify from 'fastify'
import {serviceProxy} from '../../web/host.ts'

/** Stands in for the web host during development: the pages come from the bundler as they are now. */
export function createDevHost({bundlerUrl, serviceUrl}: Record<'bundlerUrl' | 'serviceUrl', string>) {
  const host = Fastify({
    forceCloseConnections: true,
    frameworkErrors: (_error, _request, reply) => reply.redirect('/'),
  })
  host.register(serviceProxy(serviceUrl))
  host.register(proxy, {upstream: bundlerUrl, websocket: true})
  return host
}
