// npm run build -- web android ios: production bundles in `dist/`.
import { drawPictures, exportApp, installPackages } from './prepare.mjs'

const wanted = process.argv.slice(2)
await installPackages()
await drawPictures()
for (const platform of wanted.length ? wanted : ['web', 'android', 'ios']) {
  await exportApp([platform], `dist/${platform}`)
  console.log(`dist/${platform} is built`)
}
