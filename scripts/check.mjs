// npm run check: rules, types, the builds of every platform and all tests.
import { compileForPhones, createNativeProjects } from './native.mjs'
import { buildPhoneApps, buildWebApp, installPackages } from './prepare.mjs'
import { run } from './run.mjs'

const total = { passed: 0, failed: 0 }

async function check(title, work) {
  const start = Date.now()
  const isFine = await work().then(
    () => true,
    error => {
      // The output of a failed program has already been shown.
      if (error.output === undefined) console.error(error)
      return false
    },
  )
  total[isFine ? 'passed' : 'failed']++
  console.log(`${isFine ? 'ok    ' : 'FAILED'} ${title} (${Math.round((Date.now() - start) / 1000)} s)`)
}

const script = name => run('npm', ['run', '--silent', name], { quiet: true })

await installPackages()
// In parallel: each of the first ones uses one core, the builds use the others.
await Promise.all([
  check('code and import rules', () => script('lint')),
  check('form', () => run('prettier', ['--check', '--log-level=warn', '.'], { quiet: true })),
  check('types', () => script('types')),
  check('projects for Android Studio and Xcode', createNativeProjects),
  check('scripts for Android and iOS', () => buildPhoneApps().then(compileForPhones)),
  check('page for browsers', buildWebApp),
])

const tests = await run('npm', ['test', '--silent'], { quiet: true }).then(
  output => (console.log(output), output),
  error => error.output,
)
const [, passed, failed] = /(\d+) passed, (\d+) failed\s*$/.exec(tests) ?? [0, 0, 1]
total.passed += Number(passed)
total.failed += Number(failed)

console.log(`${total.passed} passed, ${total.failed} failed`)
process.exit(total.failed ? 1 : 0)
