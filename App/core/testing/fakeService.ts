interface Reply {
  status?: number
  body?: unknown
  headers?: Record<string, string>
}

type Answer = Reply | ((request: Request) => Reply | Promise<Reply>)

/** Sends forms by way of `fetch`, all at once. */
class FakeUpload {
  upload: {onprogress?: (event: {loaded: number; total: number}) => void} = {}
  status = 0
  onload?: () => void
  onerror?: () => void
  private url = ''
  open(_method: string, url: string) {
    this.url = url
  }
  async send(form: FormData) {
    this.upload.onprogress?.({loaded: 1, total: 2})
    try {
      this.status = (await fetch(new Request(this.url, {method: 'POST', body: form}))).status
    } catch {
      return this.onerror?.()
    }
    this.onload?.()
  }
}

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

  globalThis.XMLHttpRequest = FakeUpload as unknown as typeof XMLHttpRequest

  return {
    /** Every route that was called, in order. */
    called: () => requests.map(routeOf),
    /** Changes what a route answers from now on. */
    answer: (route: string, answer: Answer) => {
      answers[route] = answer
    },
    /** The requests a route has had so far. */
    sent: (route: string) => requests.filter((request) => routeOf(request) === route),
  }
}
