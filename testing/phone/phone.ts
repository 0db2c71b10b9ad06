import fs from 'node:fs'
import path from 'node:path'
import { suite, test } from 'node:test'
import { createFolder, startTestServer } from '../../server/testing.ts'
import { installApp } from './device/app.ts'
import type { System } from './device/expo-packages.ts'
import type { Network } from './device/network.ts'
import { SECRETS } from './device/expo.ts'
import { toTap } from './device/notifications.ts'
import { prune, withChildren, type View } from './device/views.ts'
import { SHORT_BEGINNING } from '../walks/short-beginning.ts'
import { TIPS } from '../walks/tips.ts'
import { describe, findDialog, isButton, isCalled, isField, listVisible, matches, type Name } from './screen.ts'

const TIMEOUT_MS = 20_000
const CONSOLE_ERROR = 3
const APP_ADDRESS = 'http://tarvo.test'

/** The simulated phones' clock is set to a Friday at ten, because habits depend on the weekday. */
const CLOCK_AHEAD = (() => {
  const now = new Date()
  const friday = new Date(now.getFullYear(), now.getMonth(), now.getDate() + ((12 - now.getDay()) % 7), 10)
  return friday.getTime() - now.getTime()
})()

/** Runs a test on a new Android phone and a new iPhone, in parallel. `parameters` override remote config. */
export function onPhones(title: string, walk: (phone: Phone) => Promise<void>, parameters: object = {}) {
  suite(title, { concurrency: true }, () => {
    for (const system of ['android', 'ios'] as const) {
      test(`${title} (${system})`, async () => {
        await using phone = await startPhone(system, parameters)
        await walk(phone)
        phone.check()
      })
    }
  })
}

export type Phone = Awaited<ReturnType<typeof startPhone>>

/** Starts the app on a new simulated phone with its own back end. */
async function startPhone(system: System, parameters: object) {
  const bundle = findBundle(system)
  const server = await startTestServer({ now: () => Date.now() + CLOCK_AHEAD })
  /** Calls the server's test tools, e.g. `outbox` to read sent codes, and `rule` to make responses fail. */
  const tester = async (path: string, body?: object): Promise<any> => {
    const headers = { 'Content-Type': 'application/json' }
    const options = body && { method: 'POST', headers, body: JSON.stringify(body) }
    return (await fetch(`${server.url}/dev/${path}`, options)).json()
  }
  await tester('config', { ...SHORT_BEGINNING, ...parameters })
  const { folder, remove } = createFolder()
  const errors: unknown[] = []
  const ids = [crypto.randomUUID()]
  const network: Network = async (url, options) => {
    // The id opens the account of a guest, so it is for these requests alone.
    if (!/\/(auth|reset-password)\//.test(url) && (await readText(options?.body)).match(ids.join('|')))
      errors.push(`The device's id was sent to ${url}`)
    return fetch(url.replace(APP_ADDRESS, server.url), options)
  }
  const startApp = () => {
    const app = installApp({
      system,
      folder,
      id: ids.at(-1)!,
      network,
      bundle,
      clockAhead: CLOCK_AHEAD,
      onError: error => errors.push(error),
      log: (level, text) => level >= CONSOLE_ERROR && errors.push(text),
    })
    app.start()
    return app
  }
  let app = startApp()
  const list = () => listVisible(app.getScreen())

  function check() {
    const problems = [...errors, ...server.faults]
    if (problems.length) throw new Error(`The app has failed: ${problems.map(describeError).join('\n')}`)
  }

  /** Repeats `find` until it returns something. Closes tips that appear meanwhile. */
  async function waitFor<T>(what: string, find: () => T | undefined): Promise<T> {
    const end = Date.now() + TIMEOUT_MS
    while (Date.now() < end) {
      check()
      if (list().some(view => isCalled(view, TIPS))) endTip()
      const found = find()
      if (found) return found
      await sleep(20)
    }
    throw new Error(`${what}.\n${describe(list())}`)
  }

  /** Closes a tip with its button, or like a dialog if it has none. */
  function endTip() {
    const button = findButton('Ok')
    const dialog = findDialog(app.getScreen())
    if (button) touch(button)
    else if (dialog) app.dispatchTo(dialog, 'topRequestClose')
  }

  const findButton = (name: Name) => {
    const touchable = prune(app.getScreen(), ({ props }) => props.pointerEvents !== 'none')
    const tags = new Set(touchable.flatMap(withChildren).map(({ tag }) => tag))
    return list().findLast(view => tags.has(view.tag) && isButton(view, name))
  }

  /** Taps without a pause between down and up, which on a busy computer could become a long press. */
  function touch(view?: View) {
    if (!view) return
    const finger = { pageX: 5, pageY: 5, locationX: 5, locationY: 5, identifier: 0, force: 1, target: view.tag }
    const now = { ...finger, timestamp: Date.now() }
    app.dispatchTo(view, 'topTouchStart', { ...now, touches: [now], changedTouches: [now] })
    app.dispatchTo(view, 'topTouchEnd', { ...now, touches: [], changedTouches: [now] })
  }

  const topmostScreen = () => list().findLast(({ kind }) => kind === 'RNSScreen')?.tag

  const phone = {
    system,
    plan: () => [...app.notifications.values()].map(n => JSON.stringify(n.content)),
    /** Throws when the app or the server has had an error. */
    check,

    /** Waits until a text or an accessibility label is on the screen. */
    async see(name: Name) {
      await waitFor(`${quote(name)} is not on the screen`, () => list().find(view => isCalled(view, name)))
    },

    /** Presses the button with this name. Waits until it is there and enabled. */
    async press(name: Name) {
      touch(await waitFor(`No button ${quote(name)} can be pressed`, () => findButton(name)))
      await sleep(300)
    },

    /** Presses a hidden control, which has only a test id. */
    async pressHidden(testID: string) {
      touch(await waitFor(`There is no "${testID}"`, () => list().findLast(({ props }) => props.testID === testID)))
      await sleep(50)
    },

    /** Enters a text in the field with this name. The keyboard stays open. */
    async type(name: Name, text: string) {
      const field = await waitFor(`There is no field ${quote(name)}`, () =>
        list().findLast(view => isField(view) && isCalled(view, name)),
      )
      app.focus(field)
      app.dispatchTo(field, 'topChange', { text, eventCount: 1 })
      await sleep(20)
    },

    closeKeyboard: () => app.focus(null),

    /** Taps a scheduled notification with this title or text, without waiting for its time. */
    async openNotification(name: Name) {
      const found = await waitFor(`No notification ${quote(name)} is planned`, () =>
        [...app.notifications.values()].find(
          ({ content }) => matches(content.title, name) || matches(content.body, name),
        ),
      )
      app.emit('onDidReceiveNotificationResponse', toTap(found))
      await sleep(300)
    },

    /** Leaves the screen: with the system's back button on Android, with the screen's own button on iOS. */
    async back() {
      const screen = topmostScreen()
      const dialog = findDialog(app.getScreen())
      if (system === 'ios') await phone.press(/^(Back|Close|Cancel)$/)
      else if (dialog) app.dispatchTo(dialog, 'topRequestClose')
      else app.emit('hardwareBackPress')
      // Waits until the screen has gone, as it would receive the next press. It may also stay and show a question.
      for (let i = 0; i < 100 && topmostScreen() === screen; i++) await sleep(20)
    },

    tester,

    /** Prints the visible texts and buttons, as a help for writing tests. */
    show: () => console.log(`${describe(list())}\n`),

    /** Closes the app and opens it again with its saved data. */
    restart() {
      app.stop()
      app = startApp()
    },

    /** Deletes the app with its data and installs it again. Only an iPhone keeps the secrets, but not its id. */
    reinstall() {
      app.stop()
      for (const name of fs.readdirSync(folder))
        if (system === 'android' || name !== SECRETS) fs.rmSync(path.join(folder, name), { recursive: true })
      if (system === 'ios') ids.push(crypto.randomUUID())
      app = startApp()
    },

    async [Symbol.asyncDispose]() {
      app.stop()
      await server[Symbol.asyncDispose]()
      remove()
    },
  }
  return phone
}

function findBundle(system: System) {
  const folder = path.resolve(import.meta.dirname, '../../dist/phone/_expo/static/js', system)
  if (!fs.existsSync(folder))
    throw new Error('The phone apps are not built yet. "npm test -- phone" builds and tests them.')
  return path.join(
    folder,
    fs.readdirSync(folder).find(name => name.endsWith('.js'))!,
  )
}

/** Shortens the bundle's path in stack traces. */
const describeError = (error: any) =>
  String(error?.stack ?? error)
    .replace(/\/\S+\/dist\/phone\//g, '')
    .split('\n')
    .slice(0, 12)
    .join('\n')

const readText = (body?: BodyInit | null) => new Response(body).text()
const quote = (name: Name) => (typeof name === 'string' ? `"${name}"` : String(name))
const sleep = (time: number) => new Promise(resolve => setTimeout(resolve, time))
