import { createContext, type ReactNode } from 'react'
import type { Animated, StyleProp, View, ViewStyle } from 'react-native'
import { whileLaidOut } from '@/platform/frame/covered-screen'

/** Position and size in the window. */
export type Frame = { x: number; y: number; w: number; h: number }

export type SharedPart = {
  view: View | null
  /** Used to render its copy. */
  style: StyleProp<ViewStyle>
  children: ReactNode
  /** Hides the element itself while its copy is visible. */
  hide: (isHidden: boolean) => void
}

/** The shared elements of one screen, by id. */
export class ScreenElements {
  root: View | null = null
  /** The progress of the screen's own transition, from 0 to 1. */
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

  /** The elements' frames as they are without the running transition. Elements that cannot be measured are missing. */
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

/** By route key. */
export const screenElements = new Map<string, ScreenElements>()

export const ScreenElementsContext = createContext<ScreenElements | null>(null)
