// Tells how busy other programs keep the computer.
import { setTimeout as sleep } from 'node:timers/promises'
import { median } from './median.mjs'

/** The duration of a fixed calculation. */
function calculate() {
  const start = performance.now()
  let x = 1
  for (let i = 0; i < 3e7; i++) x = (x * 1103515245 + 12345) | 0
  // The result is used, otherwise the compiler could leave the calculation out.
  return performance.now() - start + (x === 7 ? 1 : 0)
}
const measure = () => median(Array.from({ length: 5 }, calculate))

let fastest = Math.min(measure(), measure())

/** The duration of the calculation now, relative to its fastest run so far. */
export function getNoise() {
  const now = measure()
  fastest = Math.min(fastest, now)
  return now / fastest
}

export async function waitForIdleMachine() {
  for (let i = 0; i < 10 && getNoise() > 1.1; i++) await sleep(2000)
}
