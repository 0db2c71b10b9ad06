import { spawn } from 'node:child_process'
import path from 'node:path'
import { fileURLToPath } from 'node:url'

export const ROOT = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '..')

/** Puts the project's own Node.js and tools before those of the computer. */
export const toolPath = [path.join(ROOT, 'node_modules/.bin'), process.env.PATH].join(path.delimiter)

// A program that has failed has said why. A stack after that would only hide it.
process.on('uncaughtException', error => {
  console.error(error.output === undefined ? error : error.message)
  process.exit(1)
})

/** Runs a program to its end and rejects when it fails. With `quiet` its output is shown only on failure. */
export function run(command, args, { env = {}, quiet = false, cwd = ROOT } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, PATH: toolPath, ...env },
      stdio: ['ignore', quiet ? 'pipe' : 'inherit', quiet ? 'pipe' : 'inherit'],
      shell: process.platform === 'win32',
    })
    // Ctrl-C ends the started program too. npm tidies up then, and a new start meanwhile would fail.
    let isStopped = false
    const stop = () => {
      isStopped = true
      console.log(`\nWaiting until ${command} has ended …`)
    }
    process.once('SIGINT', stop)
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream?.on('data', data => (output += data))
    child.on('error', reject)
    child.on('close', code => {
      process.off('SIGINT', stop)
      if (isStopped) process.exit(130)
      if (code === 0) return resolve(output)
      if (quiet) process.stderr.write(output)
      reject(Object.assign(new Error(`${command} ${args.join(' ')} failed`), { output }))
    })
  })
}
