/**
 * Carries the app's requests to the local service and tells the outcome through events, as a
 * native network module does. sendRequest brings the argument lists of both platforms into one
 * form, send picks the body and emits the events, and call does the fetch. Binary replies and the
 * app's own blobs share one map by id, from which later requests and the file reader take them;
 * nothing is removed from it.
 */
export interface Call {
  method: string
  url: string
  headers: Record<string, string>
  body?: string | Part[]
}
interface Part {
  fieldName: string
  string?: string
  uri?: string
}
interface Body {
  string?: string
  formData?: Part[]
  blob?: {blobId: string}
}
type Emit = (event: string, ...values: unknown[]) => void

/** One white dot, which stands for whatever photo the app sends. */
const PHOTO = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8/5+hHgAHggJ/PchI7wAAAABJRU5ErkJggg==',
  'base64',
)

function formOf(parts: Part[]) {
  const form = new FormData()
  for (const {fieldName, string = '', uri} of parts) {
    // The address of the file is not read: whichever photo was chosen, PHOTO is sent.
    if (uri) form.append(fieldName, new Blob([PHOTO], {type: 'image/png'}), 'photo.png')
    else form.append(fieldName, string)
  }
  return form
}

/** The phone's network reaches the local service and nothing else. */
export function createNetwork(serviceUrl: string, emit: Emit) {
  const blobs = new Map<string, Buffer>()
  // Numbers both iOS's requests and the blobs kept here. If the first request has id 1 and its
  // reply is kept as a blob, that is `blob-2`.
  let count = 0

  async function call({method, url, headers, body}: Call) {
    const {pathname, search, hostname} = new URL(url)
    // `localhost` is refused too. send catches this, so the app sees a failed request. The port is
    // not compared, as only the path and the query go on to serviceUrl.
    if (hostname !== '127.0.0.1') throw new Error(`There is no network to ${hostname}`)
    const sent = new Headers(headers)
    // The form's own boundary belongs into it.
    if (Array.isArray(body)) sent.delete('content-type')
    const reply = await fetch(serviceUrl + pathname + search, {
      method,
      headers: sent,
      body: Array.isArray(body) ? formOf(body) : body,
    })
    return {reply, bytes: Buffer.from(await reply.arrayBuffer())}
  }

  function answerOf(bytes: Buffer, type: string) {
    if (type === 'text') return bytes.toString()
    if (type === 'base64') return bytes.toString('base64')
    const blobId = keep(bytes)
    return {blobId, offset: 0, size: bytes.length}
  }

  function keep(bytes: Buffer, id = `blob-${++count}`) {
    blobs.set(id, bytes)
    return id
  }
  const kept = ({blobId}: {blobId: string}) => blobs.get(blobId) ?? Buffer.alloc(0)

  async function send(id: number, {data, type, ...request}: Omit<Call, 'body'> & {data?: Body | null; type: string}) {
    // Form data goes before a blob, and a blob before text. A blob is sent as UTF-8 text.
    const body = data?.formData ?? (data?.blob ? kept(data.blob).toString() : data?.string)
    try {
      // Empty text becomes no body at all, as fetch refuses a GET that has one.
      const {reply, bytes} = await call({...request, body: body || undefined})
      // The app needs this order: status and headers, then data, then the end. A status such as
      // 404 comes this way too; only a thrown error goes straight to the end, with its text.
      emit('didReceiveNetworkResponse', [id, reply.status, Object.fromEntries(reply.headers), request.url])
      emit('didReceiveNetworkData', [id, answerOf(bytes, type)])
      emit('didCompleteNetworkResponse', [id, null, false])
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), false])
    }
  }

  type OnIOS = [Omit<Call, 'body'> & {data?: Body; responseType: string}, (id: number) => void]
  type OnAndroid = [string, string, number, [string, string][], Body | null, string]
  return {
    Networking: {
      sendRequest: (...args: OnIOS | OnAndroid) => {
        // iOS passes a request and a callback, Android six separate values, so the count tells
        // them apart.
        if (args.length === 2) {
          const [{responseType, ...request}, tellId] = args
          const id = ++count
          // The app must know the id before the first event that bears it.
          tellId(id)
          return void send(id, {...request, type: responseType})
        }
        const [method, url, id, headers, data, type] = args
        void send(id, {method, url, headers: Object.fromEntries(headers), data, type})
      },
    },
    BlobModule: {
      getConstants: () => ({BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs'}),
      createFromParts: (parts: {data: string | {blobId: string}}[], id: string) => {
        const bytes = parts.map(({data}) => (typeof data === 'string' ? Buffer.from(data) : kept(data)))
        // Here the caller chooses the id, and a blob already kept under it is replaced.
        keep(Buffer.concat(bytes), id)
      },
    },
    FileReaderModule: {
      readAsText: async (blob: {blobId: string}) => kept(blob).toString(),
      readAsDataURL: async (blob: {blobId: string}) => `data:;base64,${kept(blob).toString('base64')}`,
    },
  }
}
