import {storage} from '@/core/storage/storage'
import {randomId} from '@/platform/randomId'

const KEY = 'installation.id'

/** A random name for this installation of the app; it says nothing about the device or its owner. */
export async function getInstallationId(): Promise<string> {
  const known = storage.getString(KEY)
  if (known) return known
  const created = randomId()
  storage.set(KEY, created)
  return created
}
