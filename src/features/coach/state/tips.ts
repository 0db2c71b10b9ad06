import { useEffect, useState, useSyncExternalStore } from 'react'
import * as touches from '@/platform/app-life/touches'
import { useTodayIsStill } from './today-phase'

/** The one-time tips on Today. When several want to come, the first of this list does. */
const TIPS = ['milestones', 'switchMode', 'longTap', 'journal', 'checkProgress'] as const

export type TipName = (typeof TIPS)[number]

type Asker = { name: TipName }

/** A tip that came right behind a touch would catch the next one. */
const REST_MS = 700

let askers: Asker[] = []
let shown: Asker | null = null
/** The tip that went last, until the person has done something else. */
let former: TipName | null = null
let cancelChoice = () => {}
let celebrations = 0
/** Until the app starts anew. */
const putOff = new Set<TipName>()

const listeners = new Set<() => void>()
const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

function show(next: Asker | null) {
  shown = next
  listeners.forEach(listener => listener())
}

function choose() {
  if (shown || celebrations) return
  const allowed = askers.filter(({ name }) => !putOff.has(name) && (!former || name === former))
  const next = TIPS.flatMap(tip => allowed.filter(({ name }) => name === tip))[0]
  if (next) show(next)
}

/** Never at once: those who ask in the same moment are compared. */
function planChoice() {
  cancelChoice()
  cancelChoice = touches.afterTouches(choose, REST_MS)
}

function ask(asker: Asker) {
  askers.push(asker)
  planChoice()
  return () => {
    askers = askers.filter(other => other !== asker)
    if (shown !== asker) return
    former = asker.name
    show(null)
    planChoice()
  }
}

/**
 * Brings the tips one at a time: `const isVisible = useTipTurn('journal', isWanted)`. `isWanted` is all that the tip
 * itself asks for (not seen yet, its card is the current one); show it while the answer is true.
 * A tip gives its turn back when it is no longer wanted. The next one comes after the person has done something else.
 */
export function useTipTurn(name: TipName, isWanted: boolean): boolean {
  const [asker] = useState<Asker>(() => ({ name }))
  const isDue = useTodayIsStill(isWanted)
  useEffect(() => (isDue ? ask(asker) : undefined), [asker, isDue])
  const hasTurn = useSyncExternalStore(
    subscribe,
    () => shown === asker,
    () => false,
  )
  return isDue && hasTurn
}

/** While something is celebrated no tip comes over it. The answer ends that. */
export function holdTips() {
  celebrations++
  return () => {
    celebrations--
    planChoice()
  }
}

/** For tips that only end when the person does what they teach: whoever has no mind for it now can still go on. */
export function putOffTip() {
  if (!shown) return
  putOff.add(shown.name)
  former = shown.name
  show(null)
}

/** Tell these of every touch that lands beside a tip. */
export const noteTouchStart = touches.noteTouchStart

export function noteTouchEnd() {
  if (!touches.noteTouchEnd()) return
  former = null
  planChoice()
}
