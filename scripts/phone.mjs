// npm run android, npm run ios: builds the app for an emulator or a phone, and starts it against `npm start`.
import { phoneSettings, serverSettings } from './local-settings.mjs'
import { installPackages } from './prepare.mjs'
import { run } from './run.mjs'

const [system, ...options] = process.argv.slice(2)
const port = process.env.PORT ?? serverSettings.PORT
const server = process.env.SERVER ?? `http://localhost:${port}`
await installPackages()
// Forwards this port of the phone to the same port of this computer.
if (system === 'android' && !process.env.SERVER) {
  await run('adb', ['reverse', `tcp:${port}`, `tcp:${port}`]).catch(error => {
    if (error.code !== 'ENOENT') throw error
    console.error('There is no "adb". Install Android Studio, and put "platform-tools" of its SDK on the PATH.')
    process.exit(1)
  })
}
await run('expo', [`run:${system}`, ...options], { env: phoneSettings(server) })
