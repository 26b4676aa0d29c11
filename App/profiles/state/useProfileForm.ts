import {useState} from 'react'
import {logger} from '@/core/log'
import type {User} from './users'

const log = logger('app:scenes:settings-profile')

export const LIKE = 'likes'
export const DISLIKE = 'dislikes'
export type EntryKey = typeof LIKE | typeof DISLIKE

interface Profile {
  description: string
  likes: readonly string[]
  dislikes: readonly string[]
}

const NOTHING_TYPED = {[LIKE]: '', [DISLIKE]: ''}

/** The list with the entry at its end, unless it is there already or empty. */
export function withEntry(entries: readonly string[], text: string) {
  const entry = text.trim()
  return entry && !entries.includes(entry) ? [...entries, entry] : entries
}

/** What others read about the user: as the service has it, until the user changes it here. */
export function useProfileForm({description = '', entries}: Pick<User, 'description' | 'entries'>) {
  const [changes, setChanges] = useState<Partial<Profile>>({})
  const [typed, setTyped] = useState(NOTHING_TYPED)
  const stored: Profile = {description, likes: entries?.likes ?? [], dislikes: entries?.dislikes ?? []}
  const profile = {...stored, ...changes}

  /** Nobody expects to lose a word for not having pressed the button beside it. */
  const complete: Profile = {
    description: profile.description,
    likes: withEntry(profile.likes, typed.likes),
    dislikes: withEntry(profile.dislikes, typed.dislikes),
  }
  const change = (part: Partial<Profile>) => setChanges((current) => ({...current, ...part}))
  return {
    profile,
    typed,
    setDescription: (text: string) => change({description: text}),
    type: (key: EntryKey, text: string) => setTyped((current) => ({...current, [key]: text})),
    add: (key: EntryKey, text: string) => {
      log('Adding an entry to', key)
      change({[key]: withEntry(profile[key], text)})
    },
    remove: (key: EntryKey, entry: string) => {
      log('Removing an entry from', key)
      change({[key]: profile[key].filter((one) => one !== entry)})
    },
    complete,
    hasChanges: JSON.stringify(complete) !== JSON.stringify(stored),
    reset: () => {
      setChanges({})
      setTyped(NOTHING_TYPED)
    },
  }
}
