// npm test: installs what is missing and runs every test. `npm test -- phone` runs one group, `npm test -- phone profile`
// only those of its files that have "profile" in their names, and shows all that they print.
import fs from 'node:fs'
import path from 'node:path'
import { findChromium } from './chromium.mjs'
import { buildPhoneApps, buildWebApp, installPackages } from './prepare.mjs'
import { run } from './run.mjs'

const GROUPS = ['unit', 'server', 'phone', 'walks']
const words = process.argv.slice(2)
const wanted = words.filter(word => GROUPS.includes(word))
const files = words.filter(word => !GROUPS.includes(word))
// A misspelt group lands in `files`, because every unknown word counts as part of a file name.
// Without a group beside it the run stops here instead of filtering all groups by that word.
if (files.length && !wanted.length) {
  console.error(`There is no group "${files[0]}". Choose from ${GROUPS.join(', ')}.`)
  process.exit(1)
}
const total = { passed: 0, failed: 0 }

/**
 * Failures are counted and not thrown, so the groups after a failed one still run.
 */
async function group(name, command, args, { env, tests = [], read, before } = {}) {
  if (wanted.length && !wanted.includes(name)) return
  const test = async () => {
    // Without file names `node --test` would look for tests by itself and run those of other
    // groups too.
    if (command === 'node' && !tests.length)
      throw new Error(`No file of this group has "${files.join('" or "')}" in its name.`)
    await before?.()
    console.log(`\nTesting: ${name}`)
    return run(command, [...args, ...tests], { env, quiet: true })
  }
  const { output, isFine } = await test().then(
    output => ({ output, isFine: true }),
    error => {
      // The output of a failed program has already been shown.
      if (error.output === undefined) console.error(error.message)
      return { output: error.output ?? '', isFine: false }
    },
  )
  if (files.length && isFine) console.log(output)
  const [passed, failed] = read(output)
  // A program that dies before its first test prints no counts, which reads as 0 and 0 and still
  // has to count as one failure. So does a run that ends well but passed nothing.
  const failures = isFine && passed ? failed : Math.max(failed, 1)
  total.passed += passed
  total.failed += failures
  console.log(`${name}: ${passed} passed, ${failures} failed`)
}

/**
 * Gives 0 when the pattern is missing, as Jest leaves out "failed" when nothing has failed.
 */
const number = (text, pattern) => Number(pattern.exec(text)?.[1] ?? 0)
const readJest = text => [number(text, /Tests:.*?(\d+) passed/), number(text, /Tests:.*?(\d+) failed/)]
/**
 * The dot stands for the one sign that the reporter puts before the word.
 */
const readNode = text => [number(text, /^. pass (\d+)/m), number(text, /^. fail (\d+)/m)]
const testsIn = folder =>
  fs
    .readdirSync(folder, { recursive: true })
    .filter(
      name => name.endsWith('.test.ts') && (!files.length || files.some(file => path.basename(name).includes(file))),
    )
    .map(name => path.join(folder, name))

await installPackages()
await group('unit', 'jest', [], { env: { TZ: 'Europe/Berlin' }, tests: files, read: readJest })
await group('server', 'node', ['--test'], { tests: testsIn('server'), read: readNode })
await group('phone', 'node', ['--test', '--test-concurrency=4'], {
  tests: testsIn('testing/phone'),
  read: readNode,
  before: buildPhoneApps,
})
await group('walks', 'node', ['--test', '--test-concurrency=2'], {
  tests: testsIn('testing/walks'),
  read: readNode,
  async before() {
    // `run` copies `process.env` when it starts a program, so the tests see this although `env`
    // was not given.
    process.env.CHROMIUM = await findChromium()
    await buildWebApp()
  },
})

console.log(`\n${total.passed} passed, ${total.failed} failed`)
process.exit(total.failed ? 1 : 0)
