import type {Page} from 'playwright-core'

export const ANA = {email: 'ana@tavo.example', password: 'sharing-is-caring'}

interface Visitor {
  page: Page
  open: (path?: string) => Promise<void>
}

/** Signs in the way a person does. */
export async function signIn({page, open}: Visitor, {email, password} = ANA) {
  await open('/login-password')
  await page.locator('input[type=email]').fill(email)
  await page.locator('input[type=password]').fill(password)
  await page.keyboard.press('Enter')
}
