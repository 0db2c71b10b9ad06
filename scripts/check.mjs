// npm run check: rules, types, all tests and the bundles of every platform.
import { installPackages, drawPictures } from './prepare.mjs'
import { run } from './run.mjs'

const total = { passed: 0, failed: 0 }

async function check(title, work) {
  const start = Date.now()
  const isFine = await work().then(
    () => true,
    () => false,
  )
  total[isFine ? 'passed' : 'failed']++
  console.log(`${isFine ? 'ok    ' : 'FAILED'} ${title} (${Math.round((Date.now() - start) / 1000)} s)`)
}

const script = (name, ...args) => run('npm', ['run', '--silent', name, '--', ...args], { quiet: true })

await installPackages()
await drawPictures()
await check('code and import rules', () => script('lint'))
await check('form', () => run('prettier', ['--check', '--log-level=warn', '.'], { quiet: true }))
await check('types', () => script('types'))

const tests = await run('npm', ['test', '--silent'], { quiet: true }).catch(error => error.output ?? '')
console.log(tests)
const [, passed, failed] = /(\d+) passed, (\d+) failed\s*$/.exec(tests) ?? [0, 0, 1]
total.passed += Number(passed)
total.failed += Number(failed)

await check('bundle for Android', () => script('build', 'android'))
await check('bundle for iOS', () => script('build', 'ios'))

console.log(`${total.passed} passed, ${total.failed} failed`)
process.exit(total.failed ? 1 : 0)
