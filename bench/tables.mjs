// Prints the results of all targets beside each other.
import { median } from './median.mjs'

const FIGURES = {
  cold: 'usable, empty cache (ms)',
  warm: 'usable, warm start (ms)',
  kb: 'transferred (kB)',
  coldScript: 'script time, empty cache (ms)',
  warmScript: 'script time, warm start (ms)',
  tap: 'tap to changed picture (ms)',
  tapWorst: 'slowest of 8 taps (ms)',
  page: 'page change (ms)',
  back: 'way back (ms)',
  pageDropped: 'frames dropped in a page change',
  dropped: 'frames dropped in 3 s of scrolling',
  task: 'longest task while scrolling (ms)',
  heap: 'script memory at the end (MB)',
}

export const formatNumber = n => (Number.isNaN(n) ? '–' : n.toFixed(n < 10 ? 1 : 0))

/** The median of the ratios of each round. Anything that slows the machine for a whole round cancels out. */
function getRatio(run, other, figure) {
  const ratios = run.results.map(result => {
    const sameRound = other.results.find(({ round }) => round === result.round)
    return result[figure] / sameRound?.[figure]
  })
  return median(ratios.filter(Number.isFinite))
}

function printTable(runs, getCell) {
  console.log(`| | ${runs.map(run => run.target.name).join(' | ')} |`)
  console.log(`|---|${runs.map(() => '---:|').join('')}`)
  for (const [figure, label] of Object.entries(FIGURES))
    console.log(`| ${label} | ${runs.map(run => getCell(run, figure)).join(' | ')} |`)
}

/** The figures, and in brackets how many times those of the first target they are. */
export function printFigures(runs) {
  const [first] = runs
  printTable(runs, (run, figure) => {
    const value = formatNumber(median(run.results.map(result => result[figure])))
    const ratio = getRatio(run, first, figure)
    return run === first || Number.isNaN(ratio) ? value : `${value} (${formatNumber(ratio)}×)`
  })
}

/** How the figures grow from one amount of data to another. */
export function printGrowth(runs, from, to) {
  const larger = runs.filter(({ size }) => size === to)
  printTable(larger, (run, figure) => {
    const smaller = runs.find(({ target, size }) => target === run.target && size === from)
    return formatNumber(getRatio(run, smaller, figure))
  })
}
