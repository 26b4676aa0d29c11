import {setTimeout} from 'node:timers/promises'
import axe from 'axe-core'
import type {Page} from 'playwright-core'

const WCAG = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

/** What is still sliding or fading in cannot be judged yet. */
const PATIENCE = 3000

/** The guidelines let markers lie as close to each other on a map as their places do. */
const EXCEPT_MARKERS = {rules: [{id: 'target-size', selector: '*:not([role=application] *)'}]}

async function findFaults(page: Page) {
  await page.evaluate(`window.axe || ${axe.source}`)
  const {violations} = await page.evaluate(
    ([tags, exceptions]) => {
      const checker = Reflect.get(window, 'axe') as typeof axe
      checker.configure(exceptions)
      return checker.run({runOnly: tags, resultTypes: ['violations']})
    },
    [WCAG, EXCEPT_MARKERS] as const,
  )
  return violations.map(({id, help, nodes}) => {
    const [first] = nodes
    return `${help} (${id}), ${nodes.length} times:\n  ${first?.html.slice(0, 300)}\n  ${first?.failureSummary}`
  })
}

/** Fails when the page as it is now shuts out people with a screen reader, a keyboard or weak eyes. */
export async function checkAccessible(page: Page) {
  const end = Date.now() + PATIENCE
  let faults = await findFaults(page)
  while (faults.length > 0 && Date.now() < end) {
    await setTimeout(300)
    faults = await findFaults(page)
  }
  if (faults.length > 0) throw new Error(`Not everybody can use ${page.url()}:\n${faults.join('\n')}`)
}
