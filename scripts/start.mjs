// npm start: the back end and the app, as one program at one address.
import { spawn } from 'node:child_process'
import { serverSettings } from './local-settings.mjs'
import { buildWebApp, installPackages } from './prepare.mjs'
import { ROOT, toolPath } from './run.mjs'

try {
  await installPackages()
  await buildWebApp()
} catch (error) {
  console.error(`\nThe app could not be prepared: ${error.message}`)
  process.exit(1)
}

const server = spawn('node', ['server/start.ts'], {
  cwd: ROOT,
  env: { DATA_DIR: '.data', APP_DIR: 'dist/web', ...serverSettings, ...process.env, PATH: toolPath },
  stdio: 'inherit',
})
server.on('exit', code => process.exit(code ?? 0))
// Ctrl-C reaches the server as well; this program waits until it has closed its database.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => signal === 'SIGTERM' && server.kill(signal))
