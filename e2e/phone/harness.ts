import {after} from 'node:test'
import {startService} from '../../service/index.ts'
import {callService, testTwice} from '../service.ts'
import {ANA} from '../signIn.ts'
import type {Platform} from './nativeModules.ts'
import {type Phone, startPhone} from './phone.ts'

const platform = process.env.PHONE as Platform

interface Visit {
  phone: Phone
  /** The local service's switches for tests: refuse, delay, expire. */
  service: (path: string, body?: object) => Promise<unknown>
  /** A neighbour with a phone of their own, signed in by first name. */
  neighbour: (name: string) => Promise<Phone>
}

let service: Awaited<ReturnType<typeof startService>> | undefined
after(() => service?.close())

/** Signs in the way a person does. */
export async function signIn(phone: Phone, {email, password} = ANA) {
  await phone.press('Log in')
  await phone.press('Log in with a password')
  await phone.type('E-mail address PASSWORD textbox', email)
  await phone.type('Password textbox', password)
  await phone.press('Log in')
  await phone.sees('Products')
}

/**
 * One person's visit on a new phone, with the service as it is at its start. Whatever a developer would see in the
 * phone's log, be it a warning, is a failure.
 */
export function journey(name: string, walk: (visit: Visit) => Promise<void>) {
  testTwice(name, async () => {
    service ??= await startService({port: 0})
    const {address} = service
    await callService(address, '/test/reset', {})
    const phones: Phone[] = []
    const newPhone = () => {
      const phone = startPhone(platform, address)
      phones.push(phone)
      return phone
    }
    const neighbour = async (name: string) => {
      const phone = newPhone()
      await signIn(phone, {...ANA, email: `${name.toLowerCase()}@tavo.example`})
      return phone
    }
    try {
      await walk({phone: newPhone(), service: (path, body) => callService(address, path, body), neighbour})
    } finally {
      for (const phone of phones) phone.end()
      const problems = phones.flatMap((phone) => phone.problems)
      // Told here too, as they may be the reason for what failed above.
      if (problems.length > 0) console.error(problems.join('\n'))
    }
    const [problem] = phones.flatMap((phone) => phone.problems)
    if (problem) throw new Error(`The phone's log has:\n${problem}`)
  })
}
