import { useRef } from 'react'
import type { ScrollView, View } from 'react-native'
import { HEIGHT_SMALL } from '../../../../components/page-buttons/button-heights'

/** Scrolls a form so that the field being written in stands above the keyboard and above what lies at the page's foot. */
export function useKeepInView() {
  const scroll = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const field = useRef<View>(null)
  const height = useRef(0)

  const keepInView = () => {
    if (!field.current || !content.current) return
    field.current.measureLayout(content.current, (_x, top, _width, fieldHeight) => {
      const y = Math.max(0, top + fieldHeight + HEIGHT_SMALL - height.current)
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
