// Measures several web apps side by side, as on a phone: small touch screen,
// processor slowed down, a browser profile of its own for every run. See README.md.
import { execFileSync } from 'node:child_process'
import fs from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { parseArgs } from 'node:util'
import { pathToFileURL } from 'node:url'
import { chromium } from 'playwright-core'
import { armTouch, pointOf, startFrames, stopFrames, watchStart } from './page.mjs'
import { serve } from './serve.mjs'

const { values: options } = parseArgs({
  options: {
    targets: { type: 'string', multiple: true, default: [path.join(import.meta.dirname, 'targets.mjs')] },
    only: { type: 'string' },
    sizes: { type: 'string', default: 'small' },
    rounds: { type: 'string', default: '7' },
    slowdown: { type: 'string', default: '4' },
    network: { type: 'string', default: 'none' },
    json: { type: 'string' },
    shots: { type: 'string' },
  },
})
const rounds = Number(options.rounds),
  slowdown = Number(options.slowdown),
  sizes = options.sizes.split(',')

/** The amount of data: number of habits, and days of history for each. */
const SIZES = { small: { habits: 20, days: 0 }, large: { habits: 100, days: 1825 } }
/** Throughput in bytes per second, latency in ms. */
const NETWORKS = { none: null, '4g': { downloadThroughput: 1.1e6, uploadThroughput: 4e5, latency: 60 } }
const FIGURES = {
  cold: 'usable, empty cache (ms)',
  warm: 'usable, warm start (ms)',
  kb: 'transferred (kB)',
  coldScript: 'script time, empty cache (ms)',
  warmScript: 'script time, warm start (ms)',
  tap: 'tap to changed picture (ms)',
  tapWorst: 'slowest of 8 taps (ms)',
  page: 'page change (ms)',
  back: 'way back (ms)',
  pageDropped: 'frames dropped in a page change',
  dropped: 'frames dropped in 3 s of scrolling',
  task: 'longest task while scrolling (ms)',
  heap: 'script memory at the end (MB)',
}

/** After this time a run has failed. */
const TIMEOUT_MS = 60_000

const sleep = ms => new Promise(resolve => setTimeout(resolve, ms))
const median = list => {
  const sorted = list.filter(n => n !== undefined).sort((a, b) => a - b),
    half = sorted.length >> 1
  return sorted.length % 2 ? sorted[half] : (sorted[half - 1] + sorted[half]) / 2
}
const temporary = name => fs.mkdtempSync(path.join(os.tmpdir(), `bench-${name}-`))
const remove = folder => fs.rmSync(folder, { recursive: true, force: true, maxRetries: 5 })

// --- load of the machine by other programs -------------------------------------

function spin() {
  const start = performance.now()
  let x = 1
  for (let i = 0; i < 3e7; i++) x = (x * 1103515245 + 12345) | 0
  return performance.now() - start + (x === 7 ? 1 : 0)
}
const work = () => median(Array.from({ length: 5 }, spin))
let fastest = Math.min(work(), work())
/** The duration of a fixed calculation now, relative to its fastest run so far. */
const noise = () => {
  const now = work()
  fastest = Math.min(fastest, now)
  return now / fastest
}
async function waitForIdleMachine() {
  for (let i = 0; i < 10 && noise() > 1.1; i++) await sleep(2000)
}

// --- one browser, one page ------------------------------------------------------

const executablePath =
  process.env.CHROMIUM ??
  execFileSync('sh', ['-c', 'command -v chromium || command -v chromium-browser || command -v google-chrome'], {
    encoding: 'utf8',
  }).trim()

async function launch(profile) {
  const context = await chromium.launchPersistentContext(profile, {
    executablePath,
    headless: true,
    viewport: { width: 375, height: 667 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    // Blocks all other hosts, so that no target waits for a remote server.
    args: [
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

const scriptTime = async devtools => {
  const { metrics } = await devtools.send('Performance.getMetrics')
  return (
    1000 *
    metrics
      .filter(m => m.name === 'ScriptDuration' || m.name === 'V8CompileDuration')
      .reduce((sum, m) => sum + m.value, 0)
  )
}

/** Opens the target in a new page and waits until it can be used. */
async function start(context, target) {
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  let bytes = 0
  devtools.on('Network.loadingFinished', event => {
    bytes += event.encodedDataLength
  })
  await devtools.send('Network.enable')
  await devtools.send('Performance.enable')
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  if (NETWORKS[options.network])
    await devtools.send('Network.emulateNetworkConditions', { offline: false, ...NETWORKS[options.network] })
  await page.addInitScript(watchStart, { ready: target.ready, via: target.via })
  await page.goto(target.url, { waitUntil: 'commit' })
  // Not with Playwright's `waitFor…`, which leaves an event listener in the page that delays every touch.
  const end = Date.now() + TIMEOUT_MS
  while (!(await page.evaluate(() => window.__bench?.usable !== undefined))) {
    if (Date.now() > end) throw new Error('the page did not become usable')
    await sleep(100)
  }
  const result = { usable: await page.evaluate(() => window.__bench.usable), script: await scriptTime(devtools) }
  await page.waitForTimeout(1000)
  return { page, devtools, kb: bytes / 1000, ...result }
}

async function touch({ page, devtools }, { on, change }, nth = 0) {
  const point = await page.evaluate(pointOf, [on, nth])
  await page.evaluate(armTouch, { change, point })
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] })
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  return page.evaluate(() => window.__bench.touch)
}

/** Swipes in a quarter of a second: 400 px up or down in the middle of the screen, or 250 px sideways at the height of the list. */
async function swipe(devtools, { x, y }, isSideways, isOn) {
  const length = isSideways ? 250 : 400,
    middle = isSideways ? 187 : 333,
    moves = 15,
    started = performance.now()
  const pointAt = part => {
    const at = middle + (isOn ? -1 : 1) * (part - 0.5) * length
    return [isSideways ? { x: at, y } : { x, y: at }]
  }
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: pointAt(0) })
  for (let i = 1; i <= moves; i++) {
    await sleep(Math.max(0, started + (i * 1000) / 60 - performance.now()))
    await devtools.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: pointAt(i / moves) })
  }
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

/** Swipes for 3 s, through one list or through several in turn. */
async function scroll(app, target) {
  const lists = [target].flat().map(list => (typeof list === 'string' ? { on: list } : list)),
    results = []
  for (const list of lists) {
    await list.arrange?.(app.page)
    await app.page.waitForTimeout(3000) // until earlier animations and requests have ended
    // Otherwise the browser collects garbage about half a minute after the start, which may or may not fall into the measured time.
    await app.devtools.send('HeapProfiler.collectGarbage')
    results.push(await scrollOne(app, list, 3000 / lists.length))
  }
  return {
    dropped: results.reduce((sum, result) => sum + result.dropped, 0),
    task: Math.max(...results.map(result => result.task)),
  }
}

/** Swipes five times forward, five times back. Reads the longest task of the main thread from the browser's trace. */
async function scrollOne({ page, devtools }, { on: selector, isSideways }, duration) {
  const point = await page.evaluate(pointOf, [selector, 0])
  const events = []
  const collect = event => events.push(...event.value)
  devtools.on('Tracing.dataCollected', collect)
  await devtools.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: {
      includedCategories: ['disabled-by-default-devtools.timeline', 'blink.user_timing'],
      excludedCategories: ['*'],
    },
  })
  await page.evaluate(startFrames)
  const end = Date.now() + duration
  for (let i = 0; Date.now() < end; i++) await swipe(devtools, point, isSideways, i % 10 < 5)
  const { dropped, scrolled } = await page.evaluate(stopFrames)
  if (!scrolled) throw new Error(`nothing scrolls at ${selector}`)
  const complete = new Promise(resolve => devtools.once('Tracing.tracingComplete', resolve))
  await devtools.send('Tracing.end')
  await complete
  devtools.off('Tracing.dataCollected', collect)
  const mark = events.find(event => event.name === 'bench')
  const tasks = events.filter(
    event =>
      event.name === 'RunTask' && event.dur && event.pid === mark.pid && event.tid === mark.tid && event.ts > mark.ts,
  )
  return { dropped, task: Math.max(...tasks.map(event => event.dur / 1000)) }
}

// --- one target ------------------------------------------------------------------

/** Creates a browser profile with the target's saved data. Every run starts with a copy of it. */
async function prepare(target, size) {
  const profile = temporary('base')
  const context = await launch(profile)
  if (target.seed) {
    // An empty page at the target's address: its storage can be written before any of its files is fetched.
    const page = await context.newPage()
    await page.route('**/bench-empty', route =>
      route.fulfill({ contentType: 'text/html', body: '<!doctype html><title>empty</title>' }),
    )
    await page.goto(new URL('/bench-empty', target.url).href)
    await target.seed(page, SIZES[size])
    await page.close()
  }
  const page = await context.newPage()
  await page.goto(target.url)
  await target.open?.(page, SIZES[size])
  await page.waitForTimeout(3000)
  if (options.shots) await page.screenshot({ path: path.join(options.shots, `${target.name}-${size}.png`) })
  await page.close()
  await context.close()
  return profile
}

const CACHES = ['Cache', 'Code Cache', 'Service Worker', 'GPUCache', 'DawnWebGPUCache', 'DawnGraphiteCache']

async function measure(target, base) {
  const profile = temporary('run')
  fs.cpSync(base, profile, {
    recursive: true,
    filter: from => !CACHES.includes(path.basename(from)) && !path.basename(from).startsWith('Singleton'),
  })
  const context = await launch(profile)
  try {
    const cold = await start(context, target)
    await cold.page.close()
    // The second start fills the browser's cache of compiled scripts. The faster of the next two is the result.
    const again = []
    for (let i = 0; i < 3; i++) {
      await again.at(-1)?.page.close()
      again.push(await start(context, target))
    }
    const app = again.at(-1),
      best = again[1].usable < again[2].usable ? again[1] : again[2]
    const result = {
      cold: cold.usable,
      warm: best.usable,
      kb: cold.kb,
      coldScript: cold.script,
      warmScript: best.script,
    }
    await target.arrange?.(app.page)
    if (target.tap) {
      const times = []
      for (let i = 0; i < 8; i++) {
        times.push(await touch(app, target.tap, i % 4))
        await app.page.waitForTimeout(target.tap.pause ?? 400)
      }
      Object.assign(result, { tap: median(times), tapWorst: Math.max(...times) })
      await target.tidy?.(app.page)
    }
    if (target.page) {
      const times = { page: [], back: [] },
        dropped = []
      const { go, back, pause = 500 } = target.page
      for (let i = 0; i < 8; i++) {
        await app.page.evaluate(startFrames)
        times[i % 2 ? 'back' : 'page'].push(await touch(app, i % 2 ? back : go, i % 2 ? 0 : i / 2))
        await app.page.waitForTimeout(500)
        dropped.push((await app.page.evaluate(stopFrames)).dropped)
        await app.page.waitForTimeout(pause - 500)
      }
      Object.assign(result, { page: median(times.page), back: median(times.back), pageDropped: median(dropped) })
    }
    if (target.scroll) Object.assign(result, await scroll(app, target.scroll))
    await app.devtools.send('HeapProfiler.collectGarbage')
    await app.devtools.send('HeapProfiler.collectGarbage')
    result.heap = (await app.devtools.send('Runtime.getHeapUsage')).usedSize / 1e6
    return result
  } finally {
    await context.close()
    remove(profile)
  }
}

/** Repeats a measurement up to three times while other programs use the processor. Returns the least disturbed one. */
async function measureUndisturbed(run) {
  let best
  for (let attempt = 0; attempt < 3 && !(best?.noise < 1.2); attempt++) {
    await waitForIdleMachine()
    try {
      const before = noise(),
        result = await measure(run.target, run.base)
      const now = { noise: Math.max(before, noise()), ...result }
      if (!best || now.noise < best.noise) best = now
    } catch (error) {
      console.error(`${run.target.name}: ${error.message.split('\n')[0]}`)
    }
  }
  return best
}

// --- all targets in turn -----------------------------------------------------------

const all = []
for (const file of options.targets.map(file => path.resolve(file))) {
  for (const target of (await import(pathToFileURL(file))).default)
    all.push({ ...target, folder: target.folder && path.resolve(path.dirname(file), target.folder) })
}
const isBuilt = ({ name, folder }) =>
  !folder || fs.existsSync(path.join(folder, 'index.html')) || console.error(`${name} is not built and is left out`)
const targets = all.filter(target => !options.only || options.only.split(',').includes(target.name)).filter(isBuilt)
if (!targets.length) throw new Error(`No such target. There are: ${all.map(target => target.name).join(', ')}`)
const servers = []
for (const target of targets.filter(target => target.folder)) {
  servers.push(
    await (target.serve
      ? target.serve(
          target.folder,
          sizes.map(size => SIZES[size]),
        )
      : serve(target.folder, target.port, target)),
  )
  target.url = servers.at(-1).url
}

const runs = targets.flatMap(target =>
  sizes.filter(size => size === 'small' || target.grows !== false).map(size => ({ target, size, results: [] })),
)
for (const run of runs) run.base = await prepare(run.target, run.size)
for (let round = 1; round <= rounds; round++) {
  for (const run of runs) {
    const started = Date.now(),
      result = await measureUndisturbed(run)
    if (result) run.results.push({ round, ...result })
    console.error(
      `round ${round}, ${run.target.name} ${run.size}, ${Math.round((Date.now() - started) / 1000)} s: ${
        result
          ? Object.entries(result)
              .map(([key, value]) => `${key} ${value.toFixed(value < 10 ? 1 : 0)}`)
              .join(', ')
          : 'failed'
      }`,
    )
  }
  if (options.json)
    fs.writeFileSync(
      options.json,
      JSON.stringify(
        runs.map(({ target, size, results }) => ({ name: target.name, size, results })),
        null,
        1,
      ),
    )
}
for (const run of runs) remove(run.base)
await Promise.all(servers.map(server => server.close()))

// --- the tables --------------------------------------------------------------------

const number = n => (Number.isNaN(n) ? '–' : n.toFixed(n < 10 ? 1 : 0))
/** The median of the ratios of each round. Anything that slows the machine for a whole round cancels out. */
const ratio = (run, to, key) =>
  median(
    run.results
      .map(result => result[key] / to.results.find(other => other.round === result.round)?.[key])
      .filter(Number.isFinite),
  )
const table = (columns, cell) =>
  [
    `| | ${columns.map(run => run.target.name).join(' | ')} |`,
    `|---|${columns.map(() => '---:|').join('')}`,
    ...Object.entries(FIGURES).map(
      ([key, label]) => `| ${label} | ${columns.map(run => cell(run, key)).join(' | ')} |`,
    ),
  ].join('\n')

for (const size of sizes) {
  const columns = runs.filter(run => run.size === size),
    { habits, days } = SIZES[size]
  console.log(
    `\n${habits} habits, ${days} days of history. Median of ${rounds} rounds; in brackets how many times the figure of ${columns[0].target.name}. Processor slowed ${slowdown} times, network ${options.network}.\n`,
  )
  console.log(
    table(columns, (run, key) => {
      const times = ratio(run, columns[0], key)
      return (
        number(median(run.results.map(result => result[key]))) +
        (run === columns[0] || Number.isNaN(times) ? '' : ` (${number(times)}×)`)
      )
    }),
  )
}
if (sizes.length > 1) {
  const [first, last] = [sizes[0], sizes.at(-1)]
  console.log(`\nHow many times the figures of "${first}" each target needs at "${last}".\n`)
  console.log(
    table(
      runs.filter(run => run.size === last),
      (run, key) =>
        number(
          ratio(
            run,
            runs.find(other => other.target === run.target && other.size === first),
            key,
          ),
        ),
    ),
  )
}
