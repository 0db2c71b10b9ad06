// npm test: installs what is missing and runs every test. `npm test -- phone` runs one group, `npm test -- phone profile`
// only those of its files that have "profile" in their names, and shows all that they print.
import { findChromium } from './chromium.mjs'
import { buildPhoneApps, buildWebApp, installPackages } from './prepare.mjs'
import { run } from './run.mjs'

const GROUPS = ['unit', 'server', 'phone', 'walks']
const words = process.argv.slice(2)
const wanted = words.filter(word => GROUPS.includes(word))
const files = words.filter(word => !GROUPS.includes(word))
if (files.length && !wanted.length) {
  console.error(`There is no group "${files[0]}". Choose from ${GROUPS.join(', ')}.`)
  process.exit(1)
}
const total = { passed: 0, failed: 0 }

async function group(name, command, args, { env, read, before } = {}) {
  if (wanted.length && !wanted.includes(name)) return
  const test = async () => {
    await before?.()
    console.log(`\nTesting: ${name}`)
    return run(command, args, { env, quiet: true })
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
  // Node.js is content when it finds no file.
  if (isFine && !passed) console.error(`No file of this group has "${files.join('" or "')}" in its name.`)
  const failures = isFine && passed ? failed : Math.max(failed, 1)
  total.passed += passed
  total.failed += failures
  console.log(`${name}: ${passed} passed, ${failures} failed`)
}

const number = (text, pattern) => Number(pattern.exec(text)?.[1] ?? 0)
const readJest = text => [number(text, /Tests:.*?(\d+) passed/), number(text, /Tests:.*?(\d+) failed/)]
const readNode = text => [number(text, /^. pass (\d+)/m), number(text, /^. fail (\d+)/m)]
const filesIn = folder => (files.length ? files.map(file => `${folder}/*${file}*.test.ts`) : [`${folder}/*.test.ts`])

await installPackages()
await group('unit', 'jest', files, { env: { TZ: 'Europe/Berlin' }, read: readJest })
await group('server', 'node', ['--test', ...filesIn('server/**')], { read: readNode })
await group('phone', 'node', ['--test', '--test-concurrency=4', ...filesIn('testing/phone')], {
  read: readNode,
  before: buildPhoneApps,
})
await group('walks', 'node', ['--test', '--test-concurrency=2', ...filesIn('testing/walks')], {
  read: readNode,
  async before() {
    process.env.CHROMIUM = await findChromium()
    await buildWebApp()
  },
})

console.log(`\n${total.passed} passed, ${total.failed} failed`)
process.exit(total.failed ? 1 : 0)
