import {randomBytes} from 'node:crypto'
import {perWorld} from './world.ts'

const ACCESS_SECONDS = 7200
const LINK_MINUTES = 15

interface Session {
  personId: number
  accessToken: string
  refreshToken: string
  expiresAt: number
  /** The session that this one was renewed from, until somebody uses this one. */
  predecessor?: Session
}

const newToken = () => randomBytes(32).toString('base64url')

function createSessions() {
  const sessions = new Set<Session>()
  const links = new Map<string, {personId: number; expiresAt: number}>()

  const find = (token: string) =>
    [...sessions].find(({accessToken, refreshToken}) => accessToken === token || refreshToken === token)

  function open(personId: number, predecessor?: Session) {
    const session = {
      personId,
      accessToken: newToken(),
      refreshToken: newToken(),
      expiresAt: Date.now() + ACCESS_SECONDS * 1000,
      predecessor,
    }
    sessions.add(session)
    return {
      access_token: session.accessToken,
      refresh_token: session.refreshToken,
      token_type: 'Bearer',
      created_at: Math.floor(Date.now() / 1000),
      expires_in: ACCESS_SECONDS,
    }
  }

  /** Whoever holds its tokens has no need of the older ones. */
  function markUsed(session: Session) {
    if (session.predecessor) sessions.delete(session.predecessor)
    session.predecessor = undefined
  }

  return {
    open: (personId: number) => open(personId),

    /**
     * A refresh token serves until its successor is used: an app that was closed before the reply came must be able
     * to ask again. The access token ends at once.
     */
    renew(refreshToken: string) {
      const session = find(refreshToken)
      if (session?.refreshToken !== refreshToken) return
      markUsed(session)
      for (const one of sessions) if (one.predecessor === session) sessions.delete(one)
      session.expiresAt = 0
      return open(session.personId, session)
    },

    /** Ends the session that an access or refresh token belongs to. */
    close(token: string) {
      const session = find(token)
      if (session) sessions.delete(session)
    },

    closeAll(personId: number) {
      for (const session of sessions) if (session.personId === personId) sessions.delete(session)
    },

    personOf(accessToken: string) {
      const session = find(accessToken)
      if (session?.accessToken !== accessToken || session.expiresAt <= Date.now()) return
      markUsed(session)
      return session.personId
    },

    isSignedIn: (personId: number) => [...sessions].some((session) => session.personId === personId),

    expireAll() {
      for (const session of sessions) session.expiresAt = 0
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
