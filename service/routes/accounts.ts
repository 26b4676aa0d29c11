import type {FastifyPluginAsyncTypebox} from '@fastify/type-provider-typebox'
import {accountView, viewing} from '../views.ts'

const accounts: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/api/v2/users/me', async (request) => {
    const view = viewing(request)
    return accountView(view, view.member)
  })
}

export default accounts
