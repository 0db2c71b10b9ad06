import fs from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { phoneBundles } from './prepare.mjs'
import { ROOT, run } from './run.mjs'

/** The phones' engine comes with a compiler for each kind of computer. */
const COMPILERS = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' }
const COMPILER = path.join(ROOT, 'node_modules/hermes-compiler/hermesc', COMPILERS[process.platform])

/** Fails when the phones' engine does not understand the built scripts. */
export async function compileForPhones() {
  const compile = bundle => run(COMPILER, ['-emit-binary', '-O0', '-w', '-out', os.devNull, bundle], { quiet: true })
  await Promise.all(phoneBundles().map(compile))
}

/** Fails when no projects for Android Studio and Xcode can be made of the settings in `app.json`. */
export async function createNativeProjects() {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'tarvo-native-'))
  try {
    for (const name of ['app.json', 'package.json', 'assets'])
      fs.cpSync(path.join(ROOT, name), path.join(folder, name), { recursive: true })
    fs.symlinkSync(path.join(ROOT, 'node_modules'), path.join(folder, 'node_modules'), 'junction')
    const env = { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' }
    await run('expo', ['prebuild', '--no-install'], { cwd: folder, env, quiet: true })
  } finally {
    fs.rmSync(folder, { recursive: true, force: true })
  }
}
