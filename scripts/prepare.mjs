import { createHash } from 'node:crypto'
import fs from 'node:fs'
import path from 'node:path'
import { appSettings } from './local-settings.mjs'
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
    if (stat) hash.update(path.relative(ROOT, file)).update(fs.readFileSync(file))
  }
  paths.map(inProject).forEach(add)
  return hash.digest('hex')
}

/** Does the work unless its result is there and what it was made from is the same as then. */
async function onlyWhenChanged(title, mark, print, isThere, work) {
  if (isThere && read(mark) === print) return
  console.log(`${title} …`)
  await work()
  fs.mkdirSync(path.dirname(mark), { recursive: true })
  fs.writeFileSync(mark, print)
}

export async function installPackages() {
  const print = fingerprint(['package-lock.json'])
  const isThere =
    fs.existsSync(inProject('node_modules/.bin/expo')) && fs.existsSync(inProject('node_modules/.bin/node'))
  await onlyWhenChanged('Installing packages', inProject('node_modules/.cache/installed'), print, isThere, () =>
    run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']),
  )
}

export async function drawPictures() {
  const isThere = fs.existsSync(inProject('img/bg/bg.png')) && fs.existsSync(inProject('assets/icon.png'))
  await onlyWhenChanged('Drawing pictures', inProject('node_modules/.cache/drawn'), fingerprint(['art']), isThere, () =>
    run('node', ['art/build.mjs'], { quiet: true }),
  )
}

const EXPORT = { EXPO_OFFLINE: '1', CI: '1', EXPO_NO_TELEMETRY: '1' }

export const exportApp = (platforms, folder, env = {}) =>
  run('expo', ['export', ...platforms.flatMap(name => ['-p', name]), '--output-dir', folder], {
    env: { ...EXPORT, ...appSettings, ...env },
    quiet: true,
  })

/** The app for a browser, in `dist/web`. */
export async function buildWebApp() {
  const sources = [
    'index.ts',
    'src',
    'public',
    'assets',
    'img',
    'app.json',
    'package-lock.json',
    'metro.config.js',
    'babel.config.js',
  ]
  const print = fingerprint(sources, JSON.stringify(appSettings))
  const isThere = fs.existsSync(inProject('dist/web/index.html'))
  await onlyWhenChanged('Building the app', inProject('node_modules/.cache/built-web'), print, isThere, () =>
    exportApp(['web'], 'dist/web', { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' }),
  )
}
