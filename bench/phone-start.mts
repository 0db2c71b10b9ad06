// node bench/phone-start.mts SCRIPTS TEXT: starts an app on the tests' made-up Android phone until TEXT is on the screen.
import { createFolder } from '../server/testing.ts'
import { installApp } from '../testing/phone/device/app.ts'
import { withChildren } from '../testing/phone/device/views.ts'
import { isCalled } from '../testing/phone/screen.ts'

const [bundle, text] = process.argv.slice(2) as [string, string]
const { folder, remove } = createFolder()
let begin = 0,
  evaluated = 0

const app = installApp({
  ...{ system: 'android', id: 'phone', folder, bundle },
  network: async () => {
    throw new Error('no network')
  },
  onError: error => {
    throw error
  },
  onDraw(screen) {
    if (!screen.flatMap(withChildren).some(view => isCalled(view, text))) return
    console.log(JSON.stringify({ evaluated: Math.round(evaluated), drawn: Math.round(performance.now() - begin) }))
    remove()
    process.exit()
  },
})

begin = performance.now()
app.start()
evaluated = performance.now() - begin
