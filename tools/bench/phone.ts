import type {Page} from 'playwright-core'

/** Usual speeds on the way: megabits in a second, and milliseconds until an answer begins. */
const NETWORKS = {'4G': {speed: 9, latency: 170}, '3G': {speed: 1.6, latency: 300}}

export type Network = keyof typeof NETWORKS

/** Gives the page the processor of a middling phone, and its network if one is named. */
export async function slowDown(page: Page, network?: Network) {
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', {rate: 4})
  if (!network) return
  const {speed, latency} = NETWORKS[network]
  const throughput = (speed * 1e6) / 8
  await session.send('Network.enable')
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency,
    downloadThroughput: throughput,
    uploadThroughput: throughput,
  })
}
