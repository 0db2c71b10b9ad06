// npm test: installs what is missing and runs every test. `npm test -- unit` runs one group: unit, server, phone or walks.
import { findChromium } from './chromium.mjs'
import { buildPhoneApps, buildWebApp, drawPictures, installPackages } from './prepare.mjs'
import { run } from './run.mjs'

const wanted = process.argv.slice(2)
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
  const [passed, failed] = read(output)
  total.passed += passed
  total.failed += isFine ? failed : Math.max(failed, 1)
  console.log(`${name}: ${passed} passed, ${isFine ? failed : Math.max(failed, 1)} failed`)
}

const number = (text, pattern) => Number(pattern.exec(text)?.[1] ?? 0)
const readJest = text => [number(text, /Tests:.*?(\d+) passed/), number(text, /Tests:.*?(\d+) failed/)]
const readNode = text => [number(text, /^. pass (\d+)/m), number(text, /^. fail (\d+)/m)]

await installPackages()
await drawPictures()
await group('unit', 'jest', [], { env: { TZ: 'Europe/Berlin' }, read: readJest })
await group('server', 'node', ['--test', 'server/**/*.test.ts'], { read: readNode })
await group('phone', 'node', ['--test', '--test-concurrency=4', 'testing/phone/*.test.ts'], {
  read: readNode,
  before: buildPhoneApps,
})
await group('walks', 'node', ['--test', '--test-concurrency=2', 'testing/walks/*.test.ts'], {
  read: readNode,
  async before() {
    process.env.CHROMIUM = await findChromium()
    await buildWebApp()
  },
})

console.log(`\n${total.passed} passed, ${total.failed} failed`)
process.exit(total.failed ? 1 : 0)
