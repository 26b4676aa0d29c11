import {CENTRE} from '../geo.ts'
import type {Person} from '../model.ts'
import {seededRandom} from '../random.ts'

const names = ['Ana', 'Tom', 'Priya', 'Callum', 'Yusuf', 'Grace', 'Mei', 'Oliver', 'Fatima', 'Jack']

export function seedPeople(now: number): Person[] {
  const random = seededRandom(7)
  return names.map((firstName, index) => ({
    id: index + 1,
    firstName,
    lastName: 'Silva',
    email: `${firstName.toLowerCase()}@tavo.example`,
    password: 'sharing-is-caring',
    state: 'onboarding_completed',
    termsAccepted: true,
    roles: ['Consumer'],
    createdAt: now - random.int(20, 900) * 86_400_000,
    home: index
      ? {latitude: CENTRE.latitude + (random() - 0.5) / 30, longitude: CENTRE.longitude + (random() - 0.5) / 20}
      : CENTRE,
    preferences: {currency: 'GBP', distance: 'km'},
    verifications: [],
    ratings: new Map(),
    description: '',
    likes: [],
    dislikes: [],
    points: random.int(0, 600),
    events: [],
    appOpens: 0,
  }))
}
