import {sha256} from '@noble/hashes/sha2.js'
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'

interface PhotoOfMessage {
  conversationId: number
  messageId: number
  imageUid: string
  imageUrl: string
  /** Who looks at it. */
  userId: number
}

/** The address of a conversation's photo, open to one viewer only. */
export function getAuthenticatedUri({conversationId, messageId, imageUid, imageUrl, userId}: PhotoOfMessage) {
  const proof = `${EnvironmentConfig.PHOTO_LINK_SALT}${conversationId}${imageUid}${messageId}${userId}`
  return `${imageUrl}&token=${userId}-${bytesToHex(sha256(utf8ToBytes(proof)))}`
}
