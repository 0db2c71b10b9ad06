import { useEffect, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import { StyleSheet, View, type ScrollViewProps, type ViewStyle } from 'react-native'
import { followScroll } from './follow-scroll'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Props = ScrollViewProps & {
  ref?: Ref<HTMLElement>
  /** Called at every change of the scroll offset. */
  onMove: (offset: number) => void
  children: ReactNode
}

/**
 * A fast scroll view. That of React Native Web passes each scroll event through all parent components, which takes
 * longer than the list's own work.
 */
export function Scroller({ ref, onMove, horizontal, scrollEnabled = true, children, ...props }: Props) {
  const { style, contentContainerStyle, ...view } = props
  const isBarHidden = (horizontal ? props.showsHorizontalScrollIndicator : props.showsVerticalScrollIndicator) === false
  const box = useRef<View>(null)
  const getNode = () => box.current as unknown as HTMLElement
  useImperativeHandle(ref, getNode)

  const tell = useLatestCallback(() => {
    // Reading the offset can force a layout, so it is read once.
    const place = getNode()[horizontal ? 'scrollLeft' : 'scrollTop']
    if (place || !isCovered(getNode())) onMove(place)
  })
  useEffect(() => followScroll(getNode(), tell), [tell])

  return (
    <View
      ref={box}
      {...view}
      style={[
        styles.box,
        horizontal ? styles.row : styles.column,
        style,
        !scrollEnabled && styles.held,
        isBarHidden && styles.withoutBar,
      ]}
    >
      <View style={[horizontal && styles.rowOfContent, contentContainerStyle]}>{children}</View>
    </View>
  )
}

/** A list on a covered screen has no layout, and its scroll offset is always 0. */
export const isCovered = (list: HTMLElement) => !list.getClientRects().length

/** Runs the work once a list on a covered screen is shown. Returns a function that cancels it. */
export function whenShown(list: HTMLElement, work: () => void) {
  const observer = new ResizeObserver(() => {
    if (isCovered(list)) return
    observer.disconnect()
    work()
  })
  observer.observe(list)
  return () => observer.disconnect()
}

const styles = StyleSheet.create({
  // Moved on a layer of its own.
  box: { flexGrow: 1, flexShrink: 1, transform: 'translateZ(0)' },
  row: { flexDirection: 'row', overflowX: 'auto', overflowY: 'hidden' } as ViewStyle,
  column: { overflowX: 'hidden', overflowY: 'auto' } as ViewStyle,
  rowOfContent: { flexDirection: 'row' },
  held: { overflowX: 'hidden', overflowY: 'hidden', touchAction: 'none' } as ViewStyle,
  withoutBar: { scrollbarWidth: 'none' } as ViewStyle,
})
