/** The uid of a drawn picture says what is on it, so nothing has to be kept for it. */
export const pictureUid = (scene: string, seed: number) => Buffer.from(`${seed}|${scene}`).toString('base64url')

export function readPictureUid(uid: string) {
  const [, seed, scene] = /^(\d+)\|([a-z]+:( [a-z0-9-]+(\*\d)?)+)$/.exec(Buffer.from(uid, 'base64url').toString()) ?? []
  return seed && scene ? {seed: Number(seed), scene} : undefined
}
