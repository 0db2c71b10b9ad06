/*
 * Draws a bar pinned to the bottom edge, with one large button that shows either its title or a
 * loader. The bar has no state of its own: the parent says whether it is loading and handles the
 * press. The exported height is summed from the same insets and button height that the styles use,
 * so a page can reserve the room that the bar covers.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { t } from '@/core/texts'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { Button } from '@/ui/buttons/Button'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'

type Props = { isLoading: boolean; keyShare: string; onPress: () => void }

const BUTTON_HEIGHT = dw(55)
const INSET_TOP = dw(20)
/**
 * An offset of 0 also falls back to dw(20) here, which `??` would not do, so the button keeps a
 * distance from the bottom edge.
 */
const INSET_BOTTOM = BOTTOM_OFFSET || dw(20)
/** Height of the bar, which covers the bottom of the page. */
export const HEIGHT_CONTAINER = INSET_TOP + BUTTON_HEIGHT + INSET_BOTTOM

/** The fixed bar with the "Start" button. */
export const BottomBtnComponent = memo(function BottomBtnComponent({ isLoading, keyShare, onPress }: Props) {
  // Kept apart from the visible title, which is empty while loading, so that screen readers still
  // get a name for the button.
  const start = t('HABIT_SELECT.START_HABIT')
  return (
    <SharedElement id={`${ID.BUTTON}/${keyShare}`} style={styles.bar}>
      <Button
        title={isLoading ? '' : start}
        accessibilityLabel={start}
        size={Button.SIZE.LARGE}
        disabled={isLoading}
        InnerComponent={isLoading ? <DoubleBounceLoader size={dw(20)} color={COLORS.WHITE} /> : undefined}
        onPress={onPress}
        style={styles.button}
      />
    </SharedElement>
  )
})

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    paddingTop: INSET_TOP,
    paddingBottom: INSET_BOTTOM,
    borderTopLeftRadius: dw(15),
    borderTopRightRadius: dw(15),
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.3, radius: 4, offset: 2 }),
  },
  button: {
    width: dw(315),
    height: BUTTON_HEIGHT,
    backgroundColor: COLORS.FADED_ORANGE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.15, radius: 4, offset: 1 }),
  },
})
