interface Reply {
  status?: number
  body?: unknown
  headers?: Record<string, string>
}

type Answer = Reply | ((request: Request) => Reply | Promise<Reply>)

/**
 * Stands in for the network in a test. Routes read "GET /api/v2/activities", without the query;
 * whatever has no answer gets a 404. An answer that throws is a request that never arrived.
 */
export function fakeService(answers: Record<string, Answer> = {}) {
  const requests: Request[] = []
  const routeOf = (request: Request) => `${request.method} ${new URL(request.url).pathname}`

  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init)
    requests.push(request.clone())
    const answer = answers[routeOf(request)] ?? {status: 404}
    const {status = 200, body, headers} = typeof answer === 'function' ? await answer(request) : answer
    return new Response(body === undefined ? null : JSON.stringify(body), {status, headers})
  }

  return {
    /** Changes what a route answers from now on. */
    answer: (route: string, answer: Answer) => {
      answers[route] = answer
    },
    /** The requests a route has had so far. */
    sent: (route: string) => requests.filter((request) => routeOf(request) === route),
  }
}
