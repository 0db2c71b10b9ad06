// Measures the time until the first screen on a phone, compared with a reference app that has the same packages.
import { execFileSync } from 'node:child_process'
import fs from 'node:fs'
import path from 'node:path'
import { median } from './median.mjs'

const ROUNDS = 9
/** The folder of each build, and a text on its first screen. */
const TARGETS = { stack: ['bench/stack/dist/android', 'Habit 1'], app: ['dist/phone', 'Get Started!'] }
/** Switches Node.js's compilers off, because Hermes, the phones' engine, only interprets bytecode. */
const INTERPRETER_ONLY = ['--no-lazy', '--no-opt', '--no-maglev', '--no-sparkplug', '--regexp-interpret-all']

function start(folder, text) {
  const scripts = path.join(folder, '_expo/static/js/android')
  const args = [...INTERPRETER_ONLY, 'bench/phone-start.mts', path.join(scripts, fs.readdirSync(scripts)[0]), text]
  return JSON.parse(execFileSync(process.execPath, args, { encoding: 'utf8' }))
}

const results = { stack: [], app: [] }
// Alternately, so that other load on the computer affects both.
for (let round = 0; round < ROUNDS; round++) for (const name in TARGETS) results[name].push(start(...TARGETS[name]))

console.log('\n| until the first screen of a phone (ms) | scripts evaluated | screen drawn |\n|---|---:|---:|')
const drawn = {}
for (const name in TARGETS) {
  drawn[name] = median(results[name].map(result => result.drawn))
  console.log(`| ${name} | ${median(results[name].map(result => result.evaluated))} | ${drawn[name]} |`)
}
console.log(
  `\nThe app needs ${(drawn.app / drawn.stack).toFixed(2)} times as long as "stack". More than 1 is too long.\n`,
)
