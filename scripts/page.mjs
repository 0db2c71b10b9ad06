import fs from 'node:fs'
import path from 'node:path'
import { writeSmallPicture } from '../art/render.mjs'

const FIRST_FONTS = /^\/assets\/.*\/OpenSans_(400Regular|600SemiBold|700Bold)\.[^/]*\.woff2$/

/** What the bundler leaves to do for a browser's build: sharp and small pictures, and fonts that come with the page. */
export async function finishPage(folder) {
  const files = fs
    .readdirSync(folder, { recursive: true })
    .map(name => `/${name.replaceAll(path.sep, '/')}`)
    .filter(name => fs.statSync(folder + name).isFile())
  preloadFonts(path.join(folder, 'index.html'), files)
  files.filter(name => /\/index-[^/]*\.js$/.test(name)).forEach(name => compileAtOnce(folder + name))
  await Promise.all(files.filter(name => name.endsWith('@2x.png')).map(name => sharpen(folder + name)))
}

/** The page knows each picture by its plain name only, and shall show the version of twice the size under it. */
async function sharpen(picture) {
  const plain = picture.replace('@2x', '')
  fs.renameSync(picture, plain)
  fs.rmSync(picture.replace('@2x', '@3x'), { force: true })
  await writeSmallPicture(plain)
}

/**
 * Nearly all functions of the first script run at the start. Browsers that are told so compile them beside the page, which
 * has a fifth less to do at its first start.
 */
function compileAtOnce(script) {
  fs.writeFileSync(script, `//# allFunctionsCalledOnLoad\n${fs.readFileSync(script, 'utf8')}`)
}

/** The first texts wait for their fonts. A wide window only shows the page once more in a frame and needs none. */
function preloadFonts(page, files) {
  const links = files
    .filter(name => FIRST_FONTS.test(name))
    .map(
      name => `<link rel="preload" as="font" type="font/woff2" media="(max-width: 600px)" crossorigin href="${name}">`,
    )
  fs.writeFileSync(page, fs.readFileSync(page, 'utf8').replace('</head>', `${links.join('')}</head>`))
}
