// node art/screens.mjs [ADDRESS]: some of the app's finest screens side by side, for the main README. Needs Chromium and
// the app, started by `npm start` with its demo accounts.
import { chromium } from 'playwright-core'
import sharp from 'sharp'

const [, , address = 'http://127.0.0.1:8787'] = process.argv
const FILE = new URL('./screens.webp', import.meta.url).pathname
const [WIDTH, HEIGHT, GAP] = [375, 667, 30]
const SCALE = 1.2

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
const page = await browser.newPage({
  viewport: { width: WIDTH, height: HEIGHT },
  deviceScaleFactor: SCALE * 2,
  hasTouch: true,
  isMobile: true,
})
const press = name => page.getByRole('button', { name }).first().tap()
const screens = []
const take = async text => {
  await page.getByText(text).filter({ visible: true }).first().waitFor()
  await page.waitForTimeout(2500) // until pictures are loaded and animations at rest
  screens.push(await page.screenshot())
}

/** Marks the coach's tips as seen, because they would lie over Today. */
await page.addInitScript(() => {
  const opening = indexedDB.open('storage', 1)
  opening.onupgradeneeded = () => opening.result.createObjectStore('kv')
  opening.onsuccess = () => {
    const tips = { finishLongTapTutorial: true, finishSwitchMode: true, finishTodayReflection: true }
    const records = opening.result.transaction('kv', 'readwrite').objectStore('kv')
    records.add(JSON.stringify(tips), 'coach').onerror = event => event.preventDefault()
  }
})
await page.goto(address)
await page.waitForTimeout(5000) // its words and its button fade in one after another
await take('Get Started!')
await press('Get Started!')
await page.getByText('Sign In', { exact: true }).first().tap()
await page.getByLabel('Email', { exact: true }).fill('ann@example.com')
await page.getByLabel('Password', { exact: true }).fill('demo-password')
await page.getByRole('button', { name: 'Sign In' }).last().tap()
await take('For You')
await press(/^Drink water/)
await press('Statistics')
await press('Your Voyage Map')
await take('Setting sail')
await page.goto(address)
await press(/^Breathe for a minute/)
await press('Statistics')
await take('Your Voyage Map')
await page.goto(address)
await press('Journal')
await take('Daily reflection')
await browser.close()

const [w, h, gap, radius] = [WIDTH, HEIGHT, GAP, 22].map(length => Math.round(length * SCALE))
const frame = look =>
  Buffer.from(`<svg width="${w}" height="${h}"><rect width="${w}" height="${h}" rx="${radius}" ${look}/></svg>`)
const layers = [
  { input: frame(''), blend: 'dest-in' },
  { input: frame('fill="none" stroke="#d9cfc9" stroke-width="2"') },
]
const rounded = await Promise.all(screens.map(screen => sharp(screen).resize(w, h).composite(layers).png().toBuffer()))
const size = { width: screens.length * (w + gap) - gap, height: h }
await sharp({ create: { ...size, channels: 4, background: '#ffffff00' } })
  .composite(rounded.map((input, i) => ({ input, left: i * (w + gap), top: 0 })))
  .webp({ quality: 88 })
  .toFile(FILE)
console.log(FILE)
