/**
 * A reply that says no. The app takes 400 and 401 for a worn-out token and sends the request again,
 * so everything but tokens is refused with 422.
 */
export class Refusal extends Error {
  readonly status: number
  readonly body: object

  constructor(body: object, status = 422) {
    super(JSON.stringify(body))
    this.status = status
    this.body = body
  }
}

export const refuse = (...errors: string[]) => new Refusal({errors})
export const notFound = (what = 'Not found') => new Refusal({errors: [what]}, 404)
