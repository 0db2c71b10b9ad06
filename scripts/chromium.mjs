/*
 * Finds a Chromium to run, from the cheapest source to the dearest, and installs one only when
 * each lookup comes back empty.
 */
import fs from 'node:fs'
import path from 'node:path'
import { run } from './run.mjs'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']

/**
 * Folder order outranks name order: `google-chrome` in the first folder wins over `chromium` in
 * the second.
 */
function onPath() {
  const folders = (process.env.PATH ?? '').split(path.delimiter)
  return folders.flatMap(folder => NAMES.map(name => path.join(folder, name))).find(file => fs.existsSync(file))
}

async function ownDownload() {
  // Playwright names the path even when nothing has been downloaded, hence the check on disk.
  const { chromium } = await import('playwright-core')
  return fs.existsSync(chromium.executablePath()) ? chromium.executablePath() : undefined
}

/**
 * Windows has no `getuid`, so the result is false there.
 */
const isDebianRoot = () => process.getuid?.() === 0 && fs.existsSync('/usr/bin/apt-get')

/** The browser for the tests: from the variable CHROMIUM, else one on the path, else one that is downloaded now. */
export async function findChromium() {
  const found = process.env.CHROMIUM || onPath() || (await ownDownload())
  if (found) return found
  console.log('Installing Chromium …')
  // A failed installation ends in the same advice as one that leaves no browser behind.
  const installed = await install().catch(() => undefined)
  if (installed) return installed
  throw new Error('Chromium could not be installed. Install it yourself, or set CHROMIUM to the path of a Chrome.')
}

async function install() {
  if (isDebianRoot()) {
    await run('apt-get', ['update', '-qq'], { quiet: true })
    await run('apt-get', ['install', '-y', '-qq', 'chromium'], { quiet: true })
    return onPath()
  }
  await run('playwright-core', ['install', 'chromium'], { quiet: true })
  return ownDownload()
}
