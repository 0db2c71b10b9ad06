// npm run dev: back end and app, renewed at every save. Open the address that Expo prints.
import { spawn } from 'node:child_process'
import { phoneSettings, serverSettings } from './local-settings.mjs'
import { installPackages } from './prepare.mjs'
import { ROOT, toolPath } from './run.mjs'

await installPackages()

const port = process.env.PORT ?? serverSettings.PORT
// The back end says so too, but then waits for a save instead of ending.
if (await fetch(`http://127.0.0.1:${port}`).catch(() => false)) {
  console.error(`Port ${port} is in use. Stop the other program, or set PORT to another number.`)
  process.exit(1)
}
const env = { ...process.env, PATH: toolPath, EXPO_OFFLINE: '1' }
const programs = [
  spawn('node', ['--watch', '--watch-preserve-output', '--watch-path=server', 'server/start.ts'], {
    cwd: ROOT,
    env: { DATA_DIR: '.data', ...serverSettings, ...env },
    stdio: 'inherit',
  }),
  spawn('expo', ['start', ...process.argv.slice(2)], {
    cwd: ROOT,
    env: { ...phoneSettings(`http://127.0.0.1:${port}`), ...env },
    stdio: 'inherit',
  }),
]
for (const program of programs) {
  program.on('exit', code => {
    programs.forEach(other => other.kill())
    process.exitCode ??= code ?? 0
  })
}
process.on('SIGINT', () => undefined) // Ctrl-C also reaches both child processes, which end by themselves.
