// npm run build -- web android ios: production bundles in `dist/release/`, with the settings of the environment.
import fs from 'node:fs'
import path from 'node:path'
import { exportApp, installPackages } from './prepare.mjs'

/** Source maps lead from an error of the published app to its place in the code. They are not published themselves. */
function moveMaps(from, to) {
  fs.rmSync(to, { recursive: true, force: true })
  fs.mkdirSync(to, { recursive: true })
  const maps = fs.readdirSync(from, { recursive: true }).filter(file => file.endsWith('.map'))
  for (const map of maps) fs.renameSync(path.join(from, map), path.join(to, path.basename(map)))
}

const wanted = process.argv.slice(2)
const knowsServer = process.env.EXPO_PUBLIC_API_URL || fs.readdirSync('.').some(name => name.startsWith('.env'))
await installPackages()
for (const platform of wanted.length ? wanted : ['web', 'android', 'ios']) {
  const folder = `dist/release/${platform}`
  await exportApp(platform, folder, {}, ['--source-maps'])
  moveMaps(folder, `dist/release/maps/${platform}`)
  console.log(`${folder} is built`)
  if (platform !== 'web' && !knowsServer) console.log('It finds no server, because EXPO_PUBLIC_API_URL is not set.')
}
