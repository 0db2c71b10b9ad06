import fs from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { phoneBundles } from './prepare.mjs'
import { ROOT, run } from './run.mjs'

/** Folders of the Hermes compiler, by operating system. */
const COMPILERS = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' }
const COMPILER = path.join(ROOT, 'node_modules/hermes-compiler/hermesc', COMPILERS[process.platform])

/** Compiles the built scripts with Hermes, the phones' JavaScript engine. Fails on syntax that it does not support. */
export async function compileForPhones() {
  const compile = bundle => run(COMPILER, ['-emit-binary', '-O0', '-w', bundle], { quiet: true })
  await Promise.all(phoneBundles().map(compile))
}

/** Generates the Android and iOS projects. Fails when the settings in `app.json` are invalid. */
export async function createNativeProjects() {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'tarvo-native-'))
  try {
    for (const name of ['app.json', 'package.json', 'assets', 'scripts'])
      fs.cpSync(path.join(ROOT, name), path.join(folder, name), { recursive: true })
    fs.symlinkSync(path.join(ROOT, 'node_modules'), path.join(folder, 'node_modules'), 'junction')
    const env = { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' }
    await run('expo', ['prebuild', '--no-install'], { cwd: folder, env, quiet: true })
  } finally {
    fs.rmSync(folder, { recursive: true, force: true })
  }
}
