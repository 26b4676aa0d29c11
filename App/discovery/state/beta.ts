/** Test groups are the digits 0 to 9: each takes the people whose id ends in it. */
export const isInTestGroup = (groups: readonly number[], userId?: number) =>
  Boolean(userId) && groups.includes(Number(String(userId).slice(-1)))

interface Candidate {
  admin: boolean
  testGroups?: readonly number[]
  userId?: number
}

export const isBeta = ({admin, testGroups = [], userId}: Candidate) => admin || isInTestGroup(testGroups, userId)
