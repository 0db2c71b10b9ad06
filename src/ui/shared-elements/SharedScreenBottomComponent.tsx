import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { SHARED_ELEMENTS_ID } from '@/core/navigation/shared-elements'
import { WINDOW } from '@/ui/theme/dimensions'
import { SharedElement } from './SharedElement'

/** An empty element just below the window, as the place to which a whole screen slides when it closes. */
export const SharedScreenBottomComponent = memo(function SharedScreenBottomComponent() {
  return <SharedElement id={SHARED_ELEMENTS_ID.SCREEN} style={styles.place} />
})

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: WINDOW.height,
    bottom: -WINDOW.height,
    pointerEvents: 'none',
  },
})
