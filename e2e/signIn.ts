import type {Page} from 'playwright-core'

export const ANA = {email: 'ana@tavo.example', password: 'sharing-is-caring'}

interface Visitor {
  page: Page
  open: (path?: string) => Promise<void>
}

/** Fills in the log-in form, up to the last key. */
export async function typeLogIn({page, open}: Visitor, {email, password} = ANA) {
  await open('/login-password')
  await page.locator('input[type=email]').fill(email)
  await page.locator('input[type=password]').fill(password)
}

/** Signs in the way a person does. */
export async function signIn(visitor: Visitor, person = ANA) {
  await typeLogIn(visitor, person)
  await visitor.page.keyboard.press('Enter')
}
