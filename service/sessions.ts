import {randomBytes} from 'node:crypto'
import {perWorld} from './world.ts'

const ACCESS_SECONDS = 7200
const LINK_MINUTES = 15

interface Grant {
  personId: number
  expiresAt: number
}

const newToken = () => randomBytes(32).toString('base64url')

function createSessions() {
  const access = new Map<string, Grant>()
  const refresh = new Map<string, {personId: number; accessToken: string}>()
  const links = new Map<string, Grant>()

  return {
    open(personId: number) {
      const accessToken = newToken()
      const refreshToken = newToken()
      access.set(accessToken, {personId, expiresAt: Date.now() + ACCESS_SECONDS * 1000})
      refresh.set(refreshToken, {personId, accessToken})
      return {
        access_token: accessToken,
        refresh_token: refreshToken,
        token_type: 'Bearer',
        created_at: Math.floor(Date.now() / 1000),
        expires_in: ACCESS_SECONDS,
      }
    },

    /** A refresh token serves once: its successor comes with the reply. */
    renew(refreshToken: string) {
      const session = refresh.get(refreshToken)
      if (!session) return
      refresh.delete(refreshToken)
      access.delete(session.accessToken)
      return this.open(session.personId)
    },

    /** Ends the session that an access or refresh token belongs to. */
    close(token: string) {
      for (const [refreshToken, {accessToken}] of refresh) {
        if (refreshToken !== token && accessToken !== token) continue
        refresh.delete(refreshToken)
        access.delete(accessToken)
      }
      access.delete(token)
    },

    closeAll(personId: number) {
      for (const [token, grant] of access) if (grant.personId === personId) access.delete(token)
      for (const [token, session] of refresh) if (session.personId === personId) refresh.delete(token)
    },

    personOf(accessToken: string) {
      const grant = access.get(accessToken)
      return grant && grant.expiresAt > Date.now() ? grant.personId : undefined
    },

    expireAll() {
      access.clear()
    },

    createLink(personId: number) {
      const token = newToken()
      links.set(token, {personId, expiresAt: Date.now() + LINK_MINUTES * 60_000})
      return token
    },

    /** A login link serves once; later it counts as expired, not as unknown. */
    redeemLink(token: string): number | 'unknown' | 'expired' {
      const grant = links.get(token)
      if (!grant) return 'unknown'
      if (grant.expiresAt <= Date.now()) return 'expired'
      grant.expiresAt = 0
      return grant.personId
    },

    expireLinks() {
      for (const grant of links.values()) grant.expiresAt = 0
    },
  }
}

export const sessions = perWorld(createSessions)
