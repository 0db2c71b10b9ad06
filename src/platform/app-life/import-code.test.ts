/*
 * Makes pictures fail to load and checks that only a 404 for one of the app's own assets marks the
 * code as outdated.
 */
import { isCodeOutdated, prepareImports } from './import-code.web'

it('notices an update by a picture of the app that is gone', async () => {
  prepareImports()
  const miss = async (path: string, answer: () => Promise<unknown>) => {
    globalThis.fetch = jest.fn(answer) as never
    const picture = document.body.appendChild(new Image())
    picture.src = path
    picture.dispatchEvent(new Event('error'))
    // The handler doesn't wait for its request, so a timer lets that settle first.
    await new Promise(resolve => setTimeout(resolve))
    return isCodeOutdated()
  }
  expect(await miss('/media/habit.png', async () => ({ status: 404 }))).toBe(false)
  expect(await miss('/assets/boat.png', () => Promise.reject(new TypeError('Failed to fetch')))).toBe(false)
  // Comes last because the flag, once true, stays true.
  expect(await miss('/assets/boat.png', async () => ({ status: 404 }))).toBe(true)
})
