import { useEffect, useState, useSyncExternalStore } from 'react'
import { createSharedValue } from '@/core/store/shared-value'
import * as touches from '@/platform/app-life/touches'
import { useTodayIsStill } from './today-phase'

/** The one-time tips on Today, by priority. Those of the guided first session share a name, and follow each other. */
const TIPS = ['firstSession', 'switchMode', 'longTap', 'journal', 'checkProgress'] as const

export type TipName = (typeof TIPS)[number]

type Request = { name: TipName }

/** The pause after a touch; otherwise the tip would intercept the next one, such as a second hold on a ring. */
const REST_MS = 1500

let requests: Request[] = []
const shown = createSharedValue<Request | null>(null)
/** The last tip shown, until the person has touched something else. */
let lastTip: TipName | null = null
let cancelChoice = () => {}
let blocks = 0
/** Postponed tips, until the next start of the app. */
const putOff = new Set<TipName>()

function choose() {
  if (shown.get() || blocks) return
  const allowed = requests.filter(({ name }) => !putOff.has(name) && (!lastTip || name === lastTip))
  const next = TIPS.flatMap(tip => allowed.filter(({ name }) => name === tip))[0]
  if (next) shown.set(next)
}

/** Chooses asynchronously, so that tips requested in the same update are compared. */
function planChoice() {
  cancelChoice()
  cancelChoice = touches.afterTouches(choose, REST_MS)
}

function requestTurn(request: Request) {
  requests.push(request)
  planChoice()
  return () => {
    requests = requests.filter(other => other !== request)
    if (shown.get() !== request) return
    lastTip = request.name
    shown.set(null)
    planChoice()
  }
}

/**
 * Shows the tips one at a time: `const isVisible = useTipTurn('journal', isWanted)`. `isWanted` are the tip's own
 * conditions, such as not being seen yet. The turn ends when they no longer hold. The next tip follows after the person
 * has touched something else.
 */
export function useTipTurn(name: TipName, isWanted: boolean): boolean {
  const [request] = useState<Request>(() => ({ name }))
  const isDue = useTodayIsStill(isWanted)
  useEffect(() => (isDue ? requestTurn(request) : undefined), [request, isDue])
  const hasTurn = useSyncExternalStore(shown.subscribe, () => shown.get() === request)
  return isDue && hasTurn
}

/** Blocks tips, such as during a celebration or while the coach speaks. Returns a function that unblocks them. */
export function blockTips() {
  blocks++
  return () => {
    blocks--
    planChoice()
  }
}

/** Hides the current tip until the next start, for tips that only end when the person does what they teach. */
export function postponeTip() {
  const tip = shown.get()
  if (!tip) return
  putOff.add(tip.name)
  lastTip = tip.name
  shown.set(null)
}

/** Must be called for every touch outside a tip. */
export function noteTouchStart() {
  touches.noteTouchStart()
  // A tip that already covers the screen would have taken the touch itself. This one must not open under the finger.
  shown.set(null)
}

export function noteTouchEnd() {
  if (!touches.noteTouchEnd()) return
  lastTip = null
  planChoice()
}
