import { createContext, type ReactNode } from 'react'
import type { Animated, StyleProp, View, ViewStyle } from 'react-native'
import { whileLaidOut } from '@/platform/frame/covered-screen'

/** A place on the window. */
export type Frame = { x: number; y: number; w: number; h: number }

export type SharedPart = {
  view: View | null
  /** What to draw for a copy of it. */
  style: StyleProp<ViewStyle>
  children: ReactNode
  /** Takes the part itself out of sight while its copy travels. */
  hide: (isHidden: boolean) => void
}

/** The parts of one screen that can travel to another one, by their ids. */
export class ScreenElements {
  root: View | null = null
  /** How far the screen's own card has come, from 0 to 1. */
  progress?: Animated.AnimatedInterpolation<number>
  private parts = new Map<string, SharedPart[]>()

  add(id: string, part: SharedPart) {
    this.parts.set(id, [...(this.parts.get(id) ?? []), part])
    return () => {
      const left = this.parts.get(id)?.filter(other => other !== part) ?? []
      if (left.length) this.parts.set(id, left)
      else this.parts.delete(id)
    }
  }

  find = (id: string) => this.parts.get(id)?.[0]

  /** Where the parts lie when the screen stands still, whatever its card does right now. Unknown ones are left out. */
  measure(parts: Iterable<SharedPart>) {
    return whileLaidOut(this.root, () => {
      const frames = new Map<SharedPart, Frame>()
      const screen = this.root?.getBoundingClientRect()
      if (!screen?.width) return frames
      const scale = this.root!.offsetWidth / screen.width
      for (const part of parts) {
        const box = part.view?.getBoundingClientRect()
        if (!box) continue
        const [x, y] = [(box.x - screen.x) * scale, (box.y - screen.y) * scale]
        frames.set(part, { x, y, w: box.width * scale, h: box.height * scale })
      }
      return frames
    })
  }
}

/** By the keys of their routes. */
export const screenElements = new Map<string, ScreenElements>()

export const ScreenElementsContext = createContext<ScreenElements | null>(null)
