// npm run build -- web android ios: production bundles in `dist/release/`, with the settings of the environment.
import { drawPictures, exportApp, installPackages } from './prepare.mjs'

const wanted = process.argv.slice(2)
await installPackages()
await drawPictures()
for (const platform of wanted.length ? wanted : ['web', 'android', 'ios']) {
  const folder = `dist/release/${platform}`
  await exportApp(platform, folder)
  console.log(`${folder} is built`)
}
