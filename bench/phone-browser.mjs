// A browser that behaves as on a phone: small touch screen, slow processor, slow network.
import { execFileSync } from 'node:child_process'
import { setTimeout as sleep } from 'node:timers/promises'
import { chromium } from 'playwright-core'
import { armTouch, pointOf, watchStart } from './page.mjs'

/** After this time a run has failed. */
const TIMEOUT_MS = 60_000
/** Throughput in bytes per second, latency in ms. */
const NETWORKS = { none: null, '4g': { downloadThroughput: 1.1e6, uploadThroughput: 4e5, latency: 60 } }

const FIND_CHROMIUM = 'command -v chromium || command -v chromium-browser || command -v google-chrome'
const executablePath = process.env.CHROMIUM ?? execFileSync('sh', ['-c', FIND_CHROMIUM], { encoding: 'utf8' }).trim()

export async function launch(profile) {
  const context = await chromium.launchPersistentContext(profile, {
    executablePath,
    headless: true,
    viewport: { width: 375, height: 667 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    args: [
      // Blocks all other hosts, so that no target waits for a remote server.
      '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--no-first-run',
    ],
  })
  context.setDefaultTimeout(TIMEOUT_MS)
  await sleep(1000)
  return context
}

/** Opens the target in a new page and waits until it can be used. */
export async function open(context, target, { slowdown, network }) {
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  let bytes = 0
  devtools.on('Network.loadingFinished', event => {
    bytes += event.encodedDataLength
  })
  await devtools.send('Network.enable')
  await devtools.send('Performance.enable')
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  if (NETWORKS[network])
    await devtools.send('Network.emulateNetworkConditions', { offline: false, ...NETWORKS[network] })
  await page.addInitScript(watchStart, { ready: target.ready, via: target.via })
  await page.goto(target.url, { waitUntil: 'commit' })
  const usable = await waitUntilUsable(page)
  const script = await readScriptTime(devtools)
  await page.waitForTimeout(1000)
  return { page, devtools, usable, script, kb: bytes / 1000 }
}

/** Not with Playwright's `waitFor…`, which leaves an event listener in the page that delays every touch. */
async function waitUntilUsable(page) {
  const end = Date.now() + TIMEOUT_MS
  while (Date.now() < end) {
    const usable = await page.evaluate(() => window.__bench?.usable)
    if (usable !== undefined) return usable
    await sleep(100)
  }
  throw new Error('the page did not become usable')
}

async function readScriptTime(devtools) {
  const { metrics } = await devtools.send('Performance.getMetrics')
  const seconds = metrics.filter(({ name }) => name === 'ScriptDuration' || name === 'V8CompileDuration')
  return 1000 * seconds.reduce((sum, { value }) => sum + value, 0)
}

/** Touches the nth element of a selector. Resolves to the time until the expected change was visible. */
export async function touch({ page, devtools }, { on, change }, nth = 0) {
  const point = await page.evaluate(pointOf, [on, nth])
  await page.evaluate(armTouch, { change, point })
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] })
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  return page.evaluate(() => window.__bench.touch)
}
