// Swipes through lists and measures how smoothly they move.
import { setTimeout as sleep } from 'node:timers/promises'
import { pointOf, startFrames, stopFrames } from './page.mjs'

const DURATION_MS = 3000
const SWIPE_MOVES = 15

/** Swipes for 3 s, through one list or through several in turn. */
export async function measureScrolling(app, target) {
  const lists = [target].flat().map(list => (typeof list === 'string' ? { on: list } : list))
  const results = []
  for (const list of lists) {
    await list.arrange?.(app.page)
    await app.page.waitForTimeout(3000) // until earlier animations and requests have ended
    // Otherwise the browser collects garbage about half a minute after the start, which may or may not fall into the
    // measured time.
    await app.devtools.send('HeapProfiler.collectGarbage')
    results.push(await measureList(app, list, DURATION_MS / lists.length))
  }
  return {
    dropped: results.reduce((sum, { dropped }) => sum + dropped, 0),
    task: Math.max(...results.map(({ task }) => task)),
  }
}

/** Swipes five times forward, then five times back, and so on. */
async function measureList({ page, devtools }, { on: selector, isSideways }, duration) {
  const point = await page.evaluate(pointOf, [selector, 0])
  const stopTrace = await startTrace(devtools)
  await page.evaluate(startFrames)
  const end = Date.now() + duration
  for (let i = 0; Date.now() < end; i++) await swipe(devtools, point, isSideways, i % 10 < 5)
  const { dropped, scrolled } = await page.evaluate(stopFrames)
  if (!scrolled) throw new Error(`nothing scrolls at ${selector}`)
  return { dropped, task: findLongestTask(await stopTrace()) }
}

/**
 * Swipes in a quarter of a second: 400 px up or down in the middle of the screen, or 250 px sideways at the height of
 * the list.
 */
async function swipe(devtools, { x, y }, isSideways, isForward) {
  const length = isSideways ? 250 : 400
  const middle = isSideways ? 187 : 333
  const started = performance.now()
  const pointAt = part => {
    const at = middle + (isForward ? -1 : 1) * (part - 0.5) * length
    return [isSideways ? { x: at, y } : { x, y: at }]
  }
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: pointAt(0) })
  for (let i = 1; i <= SWIPE_MOVES; i++) {
    await sleep(Math.max(0, started + (i * 1000) / 60 - performance.now()))
    await devtools.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: pointAt(i / SWIPE_MOVES) })
  }
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

/** Records what the browser does. The returned function ends that and resolves to the recorded events. */
async function startTrace(devtools) {
  const events = []
  const collect = ({ value }) => events.push(...value)
  devtools.on('Tracing.dataCollected', collect)
  await devtools.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: {
      includedCategories: ['disabled-by-default-devtools.timeline', 'blink.user_timing'],
      excludedCategories: ['*'],
    },
  })
  return async () => {
    const complete = new Promise(resolve => devtools.once('Tracing.tracingComplete', resolve))
    await devtools.send('Tracing.end')
    await complete
    devtools.off('Tracing.dataCollected', collect)
    return events
  }
}

/** In ms, on the main thread of the page, since the mark that `startFrames` has set. */
function findLongestTask(events) {
  const mark = events.find(({ name }) => name === 'bench')
  const isOfPage = ({ pid, tid, ts }) => pid === mark.pid && tid === mark.tid && ts > mark.ts
  const tasks = events.filter(event => event.name === 'RunTask' && event.dur && isOfPage(event))
  return Math.max(...tasks.map(({ dur }) => dur / 1000))
}
