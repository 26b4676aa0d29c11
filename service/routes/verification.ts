/*
 * Verifies a member's phone number in two calls: the first sends a code and records the number as
 * pending, the second checks the code and records the number as completed. Both look the code up
 * by member id and method in a map kept per world, so the second call succeeds only after a first
 * one with the same method and number.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {memberOf} from '../access.ts'
import type {Person, Verification} from '../model.ts'
import {sendMail} from '../outbox.ts'
import {Refusal} from '../refusal.ts'
import {oneOf} from '../schemas.ts'
import {perWorld, type World} from '../world.ts'

const RESEND_SECONDS = 20
const CODE_MINUTES = 10

const contact = {method: oneOf(['sms', 'whatsapp']), value: Type.String()}

/** The last code sent to a person by each method. */
const codes = perWorld(() => new Map<string, {value: string; code: string; sentAt: number}>())

/** Numbers with these endings are refused, to try out what the app then shows. */
const TROUBLE: Record<string, string> = {
  '0001': 'has already been taken',
  '0002': 'is blocked',
  '0003': 'sms sending failed',
  '0004': 'invalid recipient',
}

/**
 * Gives the first problem found, or undefined for a usable number. A number counts as taken only
 * once another person has verified it, so a pending one blocks nobody.
 */
function numberProblem({people}: World, member: Person, value: string) {
  if (!/^\+\d{8,15}$/.test(value)) return 'invalid recipient'
  const isTaken = [...people.values()].some(
    (person) => person !== member && person.verifications.some((known) => known.value === value && known.verified_at),
  )
  return isTaken ? 'has already been taken' : TROUBLE[value.slice(-4)]
}

/**
 * Replaces the record for the same method and leaves the others. Asking for a new code therefore
 * turns a completed record back to pending until it is confirmed.
 */
function keep(member: Person, change: Omit<Verification, 'updated_at'>) {
  const verification = {...change, updated_at: new Date().toISOString()}
  member.verifications = [...member.verifications.filter(({method}) => method !== change.method), verification]
  return verification
}

const verification: FastifyPluginAsyncTypebox = async (app) => {
  app.put('/api/v2/users/verification', {schema: {body: Type.Object(contact)}}, async (request) => {
    const {method, value} = request.body
    const member = memberOf(request)
    const problem = numberProblem(app.world, member, value)
    if (problem) throw new Refusal({value: [problem]})
    const key = `${member.id} ${method}`
    const last = codes(app.world).get(key)
    if (last && Date.now() - last.sentAt < RESEND_SECONDS * 1000) throw new Refusal({method: ['too many requests']})

    // Math.random stays below 1, so the result runs from 100000 to 999999: six digits and no
    // leading zero.
    const code = String(Math.floor(100_000 + Math.random() * 900_000))
    codes(app.world).set(key, {value, code, sentAt: Date.now()})
    sendMail(app.world, {to: value, subject: `Code by ${method}`, text: `Your Tavo code is ${code}.`, code})
    return keep(member, {method, value, status: 'pending', verified_at: null})
  })

  app.post(
    '/api/v2/users/verification/confirm',
    {schema: {body: Type.Object({...contact, code: Type.String()})}},
    async (request) => {
      const {method, value, code} = request.body
      const member = memberOf(request)
      if (!code.trim()) throw new Refusal({code: ["can't be blank"]})
      const key = `${member.id} ${method}`
      const sent = codes(app.world).get(key)
      const isValid =
        sent?.value === value && sent.code === code.trim() && Date.now() - sent.sentAt < CODE_MINUTES * 60_000
      if (!isValid) throw new Refusal({code: ['is invalid']})
      // A code works once. With its entry gone, the wait between two codes no longer applies
      // either.
      codes(app.world).delete(key)
      return keep(member, {method, value, status: 'completed', verified_at: new Date().toISOString()})
    },
  )
}

export default verification
