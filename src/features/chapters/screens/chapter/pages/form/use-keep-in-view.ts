/*
 * Measures the focused field against the content and scrolls just far enough for its bottom edge
 * to fit in the height last given to `setHeight`.
 */
import { useRef } from 'react'
import type { ScrollView, View } from 'react-native'
import { dh } from '@/ui/theme/dimensions'

const SPACE_BELOW = dh(15)

/** Scrolls a form so that the focused field stays visible above the keyboard. */
export function useKeepInView() {
  const scroll = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const field = useRef<View>(null)
  const height = useRef(0)

  const keepInView = () => {
    if (!field.current || !content.current) return
    field.current.measureLayout(content.current, (_x, top, _width, fieldHeight) => {
      // A field at 500 that is 40 high, in a height of 300, gives 240 plus `SPACE_BELOW`. Fields
      // near the top would give a negative offset, hence the 0.
      const y = Math.max(0, top + fieldHeight + SPACE_BELOW - height.current)
      scroll.current?.scrollTo({ y, animated: true })
    })
  }
  return {
    scroll,
    content,
    field,
    keepInView,
    setHeight(newHeight: number) {
      height.current = newHeight
      keepInView()
    },
  }
}
