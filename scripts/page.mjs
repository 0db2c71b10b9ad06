import fs from 'node:fs'
import path from 'node:path'
import { promisify } from 'node:util'
import zlib from 'node:zlib'
import { minify } from 'terser'
import typescript from 'typescript'
import { writeSmallPicture } from '../art/render.mjs'
import { ROOT } from './run.mjs'

const FIRST_FONTS = /^\/assets\/.*\/OpenSans_(400Regular|600SemiBold|700Bold)\.[^/]*\.woff2$/

/** Makes the exported page quick: what its first screen needs comes first, and every file also in a small form. */
export async function finishPage(folder) {
  const files = fs
    .readdirSync(folder, { recursive: true })
    .map(name => `/${name.replaceAll(path.sep, '/')}`)
    .filter(name => fs.statSync(folder + name).isFile())
  arrange(path.join(folder, 'index.html'), files)
  await Promise.all([
    ...files.filter(name => name.endsWith('@2x.png')).map(name => sharpen(folder + name)),
    ...files.filter(name => name.endsWith('.js')).map(name => quicken(folder + name)),
  ])
  await Promise.all(files.filter(name => /\.(html|js|json|ttf)$/.test(name)).map(name => pack(folder + name)))
}

/** The page knows each picture by its plain name only, and shall show the version of twice the size under it. */
async function sharpen(picture) {
  const plain = picture.replace('@2x', '')
  fs.renameSync(picture, plain)
  fs.rmSync(picture.replace('@2x', '@3x'), { force: true })
  await writeSmallPicture(plain)
}

/** The browser opens and reads what the app has kept while it still fetches and compiles the app's script. */
function readStorageEarly() {
  const source = fs.readFileSync(path.join(ROOT, 'src/platform/storage/database.web.ts'), 'utf8')
  const functions = typescript
    .transpile(source, { target: typescript.ScriptTarget.ESNext, removeComments: true })
    .replaceAll('export ', '')
  return `<script>${functions}var storageOpening = openDatabase(), storageReading = readAll(storageOpening)</script>`
}

/** Not for a wide window, which only shows the page once more in a frame: it would fetch them for nothing. */
const preloadFont = href =>
  `<link rel="preload" as="font" type="font/woff2" media="(max-width: 600px)" crossorigin href="${href}">`

/** The first texts wait for their fonts. */
function arrange(page, files) {
  const preloads = files.filter(name => FIRST_FONTS.test(name)).map(preloadFont)
  const text = fs
    .readFileSync(page, 'utf8')
    .replace(/(<link rel="icon" href="\/favicon\.)ico/, '$1png')
    .replace('</head>', `${readStorageEarly()}${preloads.join('')}</head>`)
  fs.writeFileSync(page, text)
  // A tenth of the file with an icon for each system of the past.
  fs.copyFileSync(path.join(ROOT, 'assets/favicon.png'), path.join(path.dirname(page), 'favicon.png'))
}

/**
 * Nearly all functions of the first script run at the start. Browsers that are told so compile them beside the page
 * while the file arrives, instead of one by one as they are called.
 */
const ALL_CALLED = '//# allFunctionsCalledOnLoad\n'
const isFirstScript = file => /\/index-[^/]*\.js$/.test(file)

async function quicken(script) {
  const sourceMap = fs.existsSync(`${script}.map`) && { content: fs.readFileSync(`${script}.map`, 'utf8') }
  // The bundler shortens the names of each module by itself. The same ones in all modules pack better.
  const options = { compress: false, format: { ascii_only: true, comments: keepLicence }, sourceMap }
  const { code, map } = await minify(fs.readFileSync(script, 'utf8'), options)
  if (map) fs.writeFileSync(`${script}.map`, map)
  fs.writeFileSync(script, isFirstScript(script) ? ALL_CALLED + code : code)
}

/** With a single letter beyond ASCII browsers keep two bytes for each of a million. Authors' names may have some. */
function keepLicence(node, comment) {
  comment.value = comment.value.normalize('NFD').replace(/[^\0-\x7f]/g, '')
  return /^\**!|@(preserve|copyright|lic)/i.test(comment.value)
}

/** As hard as it can be packed, which takes too long for a server that does it when somebody asks. */
const pack = async file => fs.writeFileSync(`${file}.br`, await promisify(zlib.brotliCompress)(fs.readFileSync(file)))
