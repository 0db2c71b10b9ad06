import { chromium, type Browser, type BrowserContextOptions, type Locator, type Page } from 'playwright-core'
import { createFolder, SETTINGS } from '../../server/testing.ts'
import { startServer } from '../../server/start.ts'
import { SHORT_BEGINNING } from './short-beginning.ts'

/** Starts the built app with its own back end, and opens it in browsers. `parameters` override remote config. */
export async function startApp(parameters: object = {}) {
  const { folder, remove } = createFolder()
  const server = await startServer({ ...SETTINGS, dataFolder: folder, appFolder: 'dist/web' })
  await post(`${server.url}/dev/config`, { ...SHORT_BEGINNING, ...parameters })
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--disable-quic'],
    ignoreDefaultArgs: ['--hide-scrollbars'],
  })
  return {
    url: server.url,
    newPhone: (options?: BrowserContextOptions) => openPhone(browser, server.url, options),
    /** Calls the server's test tools, e.g. to make the next responses of a route fail or wait. */
    tester: (path: string, body: object = {}) => post(`${server.url}/dev/${path}`, body),
    async [Symbol.asyncDispose]() {
      await browser.close()
      await server.close()
      remove()
    },
  }
}

const post = (url: string, body: object) =>
  fetch(url, { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) })

export type Phone = {
  page: Page
  problems: string[]
  see: (text: string | RegExp) => Promise<void>
  press: (name: string | RegExp) => Promise<void>
}

/** Opens the app without saved data in a touch screen of 375 × 667, or as `options` say. */
async function openPhone(browser: Browser, url: string, options?: BrowserContextOptions): Promise<Phone> {
  const viewport = { width: 375, height: 667 }
  const context = await browser.newContext({ viewport, hasTouch: true, isMobile: true, ...options })
  const page = await context.newPage()
  page.setDefaultTimeout(15_000)
  const problems: string[] = []
  page.on('console', message => {
    if (message.type() === 'error') problems.push(`${message.text()} (${message.location().url})`)
  })
  page.on('pageerror', error => problems.push(error.message))
  await page.addInitScript(finishTips)
  await page.goto(url)
  return {
    page,
    problems,
    see: text => page.getByText(text).first().waitFor(),
    press: name => page.getByRole('button', { name }).first().tap(),
  }
}

/**
 * Runs in the page before the app starts. Marks the coach's tips on Today as seen: they appear at any quiet moment and
 * would take the next press.
 */
function finishTips() {
  const opening = indexedDB.open('storage', 1)
  opening.onupgradeneeded = () => opening.result.createObjectStore('kv')
  opening.onsuccess = () => {
    const records = opening.result.transaction('kv', 'readwrite').objectStore('kv')
    const tips = { finishLongTapTutorial: true, finishSwitchMode: true, finishTodayReflection: true }
    // Fails if the app has stored its own record already.
    records.add(JSON.stringify(tips), 'coach').onerror = event => event.preventDefault()
  }
}

/** Swipes by the given distances, starting at the height of an element. */
export async function swipe({ page }: Phone, thing: Locator, right: number, down = 0) {
  const box = await thing.boundingBox()
  if (!box) throw new Error('nothing there to swipe')
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number, y = 0) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y }] })
  const [x, y] = [187 - right / 2, box.y + 10]
  await touch('touchStart', x, y)
  for (let step = 1; step <= 15; step++) {
    await page.waitForTimeout(16)
    await touch('touchMove', x + (step / 15) * right, y + (step / 15) * down)
  }
  await touch('touchEnd')
  await page.waitForTimeout(700)
}
