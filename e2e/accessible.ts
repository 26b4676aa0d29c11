import {setTimeout} from 'node:timers/promises'
import axe, {type AxeResults} from 'axe-core'
import type {Page} from 'playwright-core'

const WCAG = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

/** What is still sliding or fading in cannot be judged yet. */
const PATIENCE = 3000

/** The guidelines let markers lie as close to each other on a map as their places do. */
const EXCEPT_MARKERS = {rules: [{id: 'target-size', selector: '*:not([role=application] *)'}]}

async function findFaults(page: Page) {
  // The picture that shows until the app is there would pass for a page without faults.
  await page.locator('#launch').waitFor({state: 'detached'})
  // In one go, as the next document would know nothing of the checker.
  const {violations} = await page.evaluate<AxeResults>(`window.axe || ${axe.source}
    axe.configure(${JSON.stringify(EXCEPT_MARKERS)})
    axe.run(${JSON.stringify({runOnly: WCAG, resultTypes: ['violations']})})`)
  return violations.map(({id, help, nodes}) => {
    const [first] = nodes
    return `${help} (${id}), ${nodes.length} times:\n  ${first?.html.slice(0, 300)}\n  ${first?.failureSummary}`
  })
}

async function findLastingFaults(page: Page) {
  const end = Date.now() + PATIENCE
  let faults = await findFaults(page)
  while (faults.length > 0 && Date.now() < end) {
    await setTimeout(300)
    faults = await findFaults(page)
  }
  return faults
}

/** A tab starts anew when another has changed who is signed in, which ends a check that is under way. */
const wasReloaded = (error: unknown) => String(error).includes('Execution context was destroyed')

/** Fails when the page as it is now shuts out people with a screen reader, a keyboard or weak eyes. */
export async function checkAccessible(page: Page): Promise<void> {
  const faults = await findLastingFaults(page).catch((error: unknown) => {
    if (!wasReloaded(error)) throw error
  })
  if (!faults) return checkAccessible(page)
  if (faults.length > 0) throw new Error(`Not everybody can use ${page.url()}:\n${faults.join('\n')}`)
}
