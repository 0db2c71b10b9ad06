// Measures several web apps side by side, as on a phone: small touch screen,
// processor slowed down, a browser profile of its own for every run. See README.md.
import fs from 'node:fs'
import path from 'node:path'
import { parseArgs } from 'node:util'
import { pathToFileURL } from 'node:url'
import { createProfile, measureUndisturbed, removeFolder } from './measure.mjs'
import { serve } from './serve.mjs'
import { formatNumber, printFigures, printGrowth } from './tables.mjs'

const { values: options } = parseArgs({
  options: {
    targets: { type: 'string', multiple: true, default: [path.join(import.meta.dirname, 'targets.mjs')] },
    only: { type: 'string' },
    sizes: { type: 'string', default: 'small' },
    rounds: { type: 'string', default: '7' },
    slowdown: { type: 'string', default: '4' },
    network: { type: 'string', default: 'none' },
    json: { type: 'string' },
    shots: { type: 'string' },
  },
})
const rounds = Number(options.rounds)
const sizes = options.sizes.split(',')
const conditions = { slowdown: Number(options.slowdown), network: options.network }

/** The amount of data: number of habits, and days of history for each. */
const AMOUNTS = { small: { habits: 20, days: 0 }, large: { habits: 100, days: 1825 } }

async function readTargets() {
  const all = []
  for (const file of options.targets.map(file => path.resolve(file))) {
    const { default: targets } = await import(pathToFileURL(file))
    for (const target of targets)
      all.push({ ...target, folder: target.folder && path.resolve(path.dirname(file), target.folder) })
  }
  const wanted = all.filter(({ name }) => !options.only || options.only.split(',').includes(name))
  const built = wanted.filter(isBuilt)
  if (!built.length) throw new Error(`No such target. There are: ${all.map(({ name }) => name).join(', ')}`)
  return built
}

function isBuilt({ name, folder }) {
  if (!folder || fs.existsSync(path.join(folder, 'index.html'))) return true
  console.error(`${name} is not built and is left out`)
  return false
}

/** Serves the targets that are folders, and notes their addresses. */
async function startServers(targets) {
  const amounts = sizes.map(size => AMOUNTS[size])
  const servers = []
  for (const target of targets.filter(({ folder }) => folder)) {
    const { folder, port } = target
    const server = await (target.serve ? target.serve(folder, amounts) : serve(folder, port, target))
    target.url = server.url
    servers.push(server)
  }
  return servers
}

async function measureRound(runs, round) {
  for (const { target, size, profile, results } of runs) {
    const started = Date.now()
    const result = await measureUndisturbed(target, profile, conditions)
    if (result) results.push({ round, ...result })
    const figures = Object.entries(result ?? {}).map(([figure, value]) => `${figure} ${formatNumber(value)}`)
    const seconds = Math.round((Date.now() - started) / 1000)
    console.error(`round ${round}, ${target.name} ${size}, ${seconds} s: ${figures.join(', ') || 'failed'}`)
  }
}

function saveResults(runs) {
  const all = runs.map(({ target, size, results }) => ({ name: target.name, size, results }))
  fs.writeFileSync(options.json, JSON.stringify(all, null, 1))
}

const targets = await readTargets()
const servers = await startServers(targets)
const runs = targets.flatMap(target =>
  sizes.filter(size => size === 'small' || target.grows !== false).map(size => ({ target, size, results: [] })),
)
for (const run of runs) {
  const { target, size } = run
  const screenshot = options.shots && path.join(options.shots, `${target.name}-${size}.png`)
  run.profile = await createProfile(target, AMOUNTS[size], screenshot)
}
// All targets take turns, so that other load on the computer affects them alike.
for (let round = 1; round <= rounds; round++) {
  await measureRound(runs, round)
  if (options.json) saveResults(runs)
}
for (const { profile } of runs) removeFolder(profile)
await Promise.all(servers.map(server => server.close()))

for (const size of sizes) {
  const ofSize = runs.filter(run => run.size === size)
  const { habits, days } = AMOUNTS[size]
  console.log(`\n${habits} habits, ${days} days of history. Median of ${rounds} rounds;`)
  console.log(`in brackets how many times the figure of ${ofSize[0].target.name}.`)
  console.log(`Processor slowed ${options.slowdown} times, network ${options.network}.\n`)
  printFigures(ofSize)
}
if (sizes.length > 1) {
  const [first, last] = [sizes[0], sizes.at(-1)]
  console.log(`\nHow many times the figures of "${first}" each target needs at "${last}".\n`)
  printGrowth(runs, first, last)
}
