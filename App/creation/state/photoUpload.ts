/** Leave to send one picture to the storage. */
export interface PhotoUploadToken {
  url: string
  /** Sent along as they are, in this order. */
  fields: Readonly<Record<string, string>>
  photo: {uid: string; files: {medium: string}}
}
