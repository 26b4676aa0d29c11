declare module '@/core/store/types' {
  interface Payloads {
    CHALLENGE_COMPLETE_SUCCESS: {
      id: number
      status: {points: number; [field: string]: unknown}
      userId?: unknown
      challengeName?: unknown
      difficulty?: unknown
      helps?: unknown
      participants?: unknown
    }
    CHALLENGE_PARTICIPATION_LEVELS_FETCH_SUCCESS: {levels: unknown; challengeState: string}
    CHALLENGE_SET_SECTION: 'stack' | 'lists'
  }
}

export {}
