import fs from 'node:fs'
import path from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, gzip } from 'node:zlib'

const FIRST_FONTS = /^\/assets\/.*\/OpenSans_(400Regular|600SemiBold|700Bold)\.[^/]*\.woff2$/

/** Finishes a web build after bundling, so that the page starts sooner. */
export async function finishPage(folder) {
  const files = fs
    .readdirSync(folder, { recursive: true })
    .map(name => `/${name.replaceAll(path.sep, '/')}`)
    .filter(name => fs.statSync(folder + name).isFile())
  preloadFonts(path.join(folder, 'index.html'), files)
  postponeSharedCode(path.join(folder, 'index.html'))
  files.filter(name => /\/index-[^/]*\.js$/.test(name)).forEach(name => compileAtOnce(folder + name))
  await Promise.all(files.filter(name => /\.(js|html)$/.test(name)).map(name => compress(folder + name)))
}

/**
 * Nearly all functions of the first script run at the start. This comment makes Chromium compile them all at once on a
 * background thread, which saves a fifth of the main thread's work at the first start.
 */
function compileAtOnce(script) {
  fs.writeFileSync(script, `//# allFunctionsCalledOnLoad\n${fs.readFileSync(script, 'utf8')}`)
  const map = `${script}.map`
  if (!fs.existsSync(map)) return
  // Every line is one further down now, and in a source map a semicolon ends a line.
  const { mappings, ...rest } = JSON.parse(fs.readFileSync(map, 'utf8'))
  fs.writeFileSync(map, JSON.stringify({ ...rest, mappings: `;${mappings}` }))
}

/**
 * Compresses a file as far as Brotli can, which would take a server too long: a tenth less to download. At addresses
 * without encryption browsers accept only gzip.
 */
async function compress(file) {
  const content = fs.readFileSync(file)
  fs.writeFileSync(`${file}.br`, await promisify(brotliCompress)(content))
  fs.writeFileSync(`${file}.gz`, await promisify(gzip)(content))
}

/** Preloads the fonts of the first screen. Wide windows show the app in an iframe, so the outer page needs no fonts. */
function preloadFonts(page, files) {
  const links = files
    .filter(name => FIRST_FONTS.test(name))
    .map(
      name => `<link rel="preload" as="font" type="font/woff2" media="(max-width: 600px)" crossorigin href="${name}">`,
    )
  fs.writeFileSync(page, fs.readFileSync(page, 'utf8').replace('</head>', `${links.join('')}</head>`))
}

/**
 * The page would load what several later screens share before it starts the app. `import-code.web.ts` does so with the
 * first of them.
 */
function postponeSharedCode(page) {
  const script = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/
  fs.writeFileSync(page, fs.readFileSync(page, 'utf8').replace(script, '<link id="shared-code" href="$1">'))
}
