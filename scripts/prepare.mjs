import { createHash } from 'node:crypto'
import fs from 'node:fs'
import path from 'node:path'
import { setTimeout as sleep } from 'node:timers/promises'
import { appSettings, phoneSettings } from './local-settings.mjs'
import { finishPage } from './page.mjs'
import { ROOT, run } from './run.mjs'

const inProject = file => path.join(ROOT, file)
const read = file => (fs.existsSync(file) ? fs.readFileSync(file, 'utf8') : '')

function fingerprint(paths, more = '') {
  const hash = createHash('sha256').update(more)
  const add = file => {
    const stat = fs.statSync(file, { throwIfNoEntry: false })
    if (stat?.isDirectory())
      return fs
        .readdirSync(file)
        .sort()
        .forEach(name => add(path.join(file, name)))
    if (stat && !/\.test\.tsx?$/.test(file)) hash.update(path.relative(ROOT, file)).update(fs.readFileSync(file))
  }
  paths.map(inProject).forEach(add)
  return hash.digest('hex')
}

/**
 * Runs `work` unless its results exist and its inputs have not changed since. If another command is at it, this one
 * waits.
 */
async function onlyWhenChanged(title, mark, print, results, work) {
  const isDone = () => results.every(file => fs.existsSync(inProject(file))) && read(mark) === print
  if (isDone()) return
  await inTurn(`${path.basename(mark)}.lock`, async () => {
    if (isDone()) return
    console.log(`${title} …`)
    // Removed first: after an interrupted run an old mark would declare an incomplete result up to date.
    fs.rmSync(mark, { force: true })
    await work()
    writeMark(mark, print)
  })
}

const LOCK_RENEWAL = 1000
const LOCK_LIFETIME = 5000

/** A command renews its lock while it works, so one that was killed blocks the next only for a moment. */
async function inTurn(name, work) {
  const lock = inProject(`dist/${name}`)
  const isTaken = () => Date.now() - (fs.statSync(lock, { throwIfNoEntry: false })?.mtimeMs ?? 0) < LOCK_LIFETIME
  if (isTaken()) console.log('Waiting for another command …')
  while (isTaken()) await sleep(200)
  const renew = () => writeMark(lock, '')
  renew()
  const renewal = setInterval(renew, LOCK_RENEWAL)
  try {
    await work()
  } finally {
    clearInterval(renewal)
    fs.rmSync(lock, { force: true })
  }
}

function writeMark(mark, print) {
  fs.mkdirSync(path.dirname(mark), { recursive: true })
  fs.writeFileSync(mark, print)
}

const INSTALLED = inProject('node_modules/.cache/installed')
const fingerprintPackages = () => fingerprint(['package-lock.json'])
/** With an older one npm leaves out packages without a word. The same number stands in `package.json`. */
const OLDEST_NODE = '20.9'

export async function installPackages() {
  const { node } = process.versions
  if (node.localeCompare(OLDEST_NODE, 'en', { numeric: true }) < 0) {
    console.error(`Tarvo needs Node.js ${OLDEST_NODE} or newer, and this is ${node}.`)
    process.exit(1)
  }
  const tools = ['node_modules/.bin/expo', 'node_modules/.bin/node']
  await onlyWhenChanged('Installing packages', INSTALLED, fingerprintPackages(), tools, () =>
    run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']),
  )
}

/** Also accepts packages that were installed by hand with `npm install`. */
export const rememberPackages = () => writeMark(INSTALLED, fingerprintPackages())

const EXPORT = { EXPO_OFFLINE: '1', CI: '1', EXPO_NO_TELEMETRY: '1' }
/**
 * Tree shaking makes the web build a third smaller. Phones do not need it: Hermes loads only the code that runs.
 * Exports never change after their module has loaded, so imports need no getter function for each access.
 */
const WEB_OPTIMIZATIONS = {
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
}

/** Bundles the app for "web", "android" or "ios". `settings` take precedence over the environment. */
export async function exportApp(platform, folder, settings = {}, options = []) {
  await run('expo', ['export', '-p', platform, '--output-dir', folder, ...options], {
    env: { ...EXPORT, ...(platform === 'web' && WEB_OPTIMIZATIONS), ...settings },
    quiet: true,
  })
  if (platform === 'web') await finishPage(path.resolve(ROOT, folder))
}

const SOURCES = [
  'index.ts',
  'src',
  'public',
  'assets',
  'img',
  'app.json',
  'package-lock.json',
  'metro.config.js',
  'babel.config.js',
  'tsconfig.json',
]

/** The app for a browser and the local back end, in `dist/web`. */
export async function buildWebApp() {
  const print = fingerprint(SOURCES, JSON.stringify(appSettings))
  const page = ['dist/web/index.html']
  await onlyWhenChanged('Building the app', inProject('node_modules/.cache/built-web'), print, page, () =>
    exportApp('web', 'dist/web', appSettings),
  )
}

/**
 * The bundles for Android and iOS, in `dist/phone`. They are not compiled to bytecode, so tests can run them in
 * Node.js.
 */
export async function buildPhoneApps() {
  const settings = phoneSettings('http://tarvo.test')
  const print = fingerprint(SOURCES, JSON.stringify(settings))
  const bundles = ['dist/phone/metadata.json']
  await onlyWhenChanged('Building the phone apps', inProject('node_modules/.cache/built-phone'), print, bundles, () => {
    const args = ['-p', 'android', '-p', 'ios', '--no-bytecode', '--no-minify', '--output-dir', 'dist/phone']
    return run('expo', ['export', ...args], { env: { ...EXPORT, ...settings }, quiet: true })
  })
}

/** The paths of both bundles: Android, iOS. */
export const phoneBundles = () =>
  ['android', 'ios'].map(system => {
    const folder = inProject(`dist/phone/_expo/static/js/${system}`)
    return path.join(folder, fs.readdirSync(folder)[0])
  })
