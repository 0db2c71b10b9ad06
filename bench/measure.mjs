// Measures one target once: its start, its answers to touches, its scrolling.
import fs from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { getNoise, waitForIdleMachine } from './machine-noise.mjs'
import { median } from './median.mjs'
import { startFrames, stopFrames } from './page.mjs'
import { launch, open, touch } from './phone-browser.mjs'
import { measureScrolling } from './scrolling.mjs'

const createFolder = name => fs.mkdtempSync(path.join(os.tmpdir(), `bench-${name}-`))
export const removeFolder = folder => fs.rmSync(folder, { recursive: true, force: true, maxRetries: 5 })

/** Creates a browser profile with the target's saved data. Every run starts with a copy of it. */
export async function createProfile(target, amount, screenshot) {
  const profile = createFolder('base')
  const context = await launch(profile)
  if (target.seed) {
    // An empty page at the target's address: its storage can be written before any of its files is fetched.
    const page = await context.newPage()
    const empty = { contentType: 'text/html', body: '<!doctype html><title>empty</title>' }
    await page.route('**/bench-empty', route => route.fulfill(empty))
    await page.goto(new URL('/bench-empty', target.url).href)
    await target.seed(page, amount)
    await page.close()
  }
  const page = await context.newPage()
  await page.goto(target.url)
  await target.open?.(page, amount)
  await page.waitForTimeout(3000)
  if (screenshot) await page.screenshot({ path: screenshot })
  await page.close()
  await context.close()
  return profile
}

const CACHES = ['Cache', 'Code Cache', 'Service Worker', 'GPUCache', 'DawnWebGPUCache', 'DawnGraphiteCache']

function copyWithoutCaches(profile) {
  const copy = createFolder('run')
  const isKept = file => !CACHES.includes(path.basename(file)) && !path.basename(file).startsWith('Singleton')
  fs.cpSync(profile, copy, { recursive: true, filter: isKept })
  return copy
}

/** Repeats a measurement up to three times while other programs use the processor. Returns the least disturbed one. */
export async function measureUndisturbed(target, profile, conditions) {
  let best
  for (let attempt = 0; attempt < 3 && !(best?.noise < 1.2); attempt++) {
    await waitForIdleMachine()
    try {
      const before = getNoise()
      const figures = await measure(target, profile, conditions)
      const result = { noise: Math.max(before, getNoise()), ...figures }
      if (!best || result.noise < best.noise) best = result
    } catch (error) {
      console.error(`${target.name}: ${error.message.split('\n')[0]}`)
    }
  }
  return best
}

async function measure(target, base, conditions) {
  const profile = copyWithoutCaches(base)
  const context = await launch(profile)
  try {
    const { app, ...start } = await measureStart(context, target, conditions)
    await target.arrange?.(app.page)
    const taps = target.tap && (await measureTaps(app, target.tap))
    if (target.tap) await target.tidy?.(app.page)
    const pages = target.page && (await measurePageChanges(app, target.page))
    const scrolling = target.scroll && (await measureScrolling(app, target.scroll))
    return { ...start, ...taps, ...pages, ...scrolling, heap: await measureMemory(app) }
  } finally {
    await context.close()
    removeFolder(profile)
  }
}

/** Leaves the target open as `app`. */
async function measureStart(context, target, conditions) {
  const cold = await open(context, target, conditions)
  await cold.page.close()
  // The second start fills the browser's cache of compiled scripts. The faster of the next two is the result.
  const second = await open(context, target, conditions)
  await second.page.close()
  const third = await open(context, target, conditions)
  await third.page.close()
  const app = await open(context, target, conditions)
  const warm = third.usable < app.usable ? third : app
  return {
    app,
    cold: cold.usable,
    warm: warm.usable,
    kb: cold.kb,
    coldScript: cold.script,
    warmScript: warm.script,
  }
}

async function measureTaps(app, tap) {
  const times = []
  for (let i = 0; i < 8; i++) {
    times.push(await touch(app, tap, i % 4))
    await app.page.waitForTimeout(tap.pause ?? 400)
  }
  return { tap: median(times), tapWorst: Math.max(...times) }
}

/** Opens another screen and comes back, four times. */
async function measurePageChanges(app, { go, back, pause = 500 }) {
  const dropped = []
  const change = async (button, nth) => {
    await app.page.evaluate(startFrames)
    const time = await touch(app, button, nth)
    await app.page.waitForTimeout(500)
    dropped.push((await app.page.evaluate(stopFrames)).dropped)
    await app.page.waitForTimeout(pause - 500)
    return time
  }
  const there = []
  const andBack = []
  for (let i = 0; i < 4; i++) {
    there.push(await change(go, i))
    andBack.push(await change(back, 0))
  }
  return { page: median(there), back: median(andBack), pageDropped: median(dropped) }
}

/** In MB. */
async function measureMemory({ devtools }) {
  await devtools.send('HeapProfiler.collectGarbage')
  await devtools.send('HeapProfiler.collectGarbage')
  return (await devtools.send('Runtime.getHeapUsage')).usedSize / 1e6
}
