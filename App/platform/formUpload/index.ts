/** Long enough for a photo on a slow connection; one that has broken off without a word ends then. */
const TIMEOUT_MILLISECONDS = 120_000

interface FormUpload {
  url: string
  form: FormData
  /** Told how much has been sent, from 0 to 1. */
  onProgress?: (share: number) => void
}

/** Posts a form, and rejects unless it is accepted. Requests of the usual kind do not tell how far they are. */
export const uploadForm = ({url, form, onProgress}: FormUpload) =>
  new Promise<void>((resolve, reject) => {
    const request = new XMLHttpRequest()
    request.open('POST', url)
    request.timeout = TIMEOUT_MILLISECONDS
    request.upload.onprogress = ({loaded, total}) => {
      if (total > 0) onProgress?.(loaded / total)
    }
    request.onload = () => {
      if (request.status >= 200 && request.status < 300) resolve()
      else reject(new Error(`The storage answered ${request.status}`))
    }
    request.onerror = () => reject(new Error('The storage cannot be reached'))
    request.ontimeout = () => reject(new Error('The storage took too long'))
    request.send(form)
  })
