/*
 * Shows the button that accepts the proposed habit and, in some cases, a link to decline it. The
 * parent owns the state: it passes in whether a habit is being added and whether there is a
 * proposal, and gets the choice back through two callbacks. While a habit is being added, both
 * controls are blocked and a loader replaces the button's title.
 */
import { StyleSheet, View } from 'react-native'
import { getShowChangeHabitPhrase } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { Button } from '@/ui/buttons/Button'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10_H } from '@/ui/theme/hit-slops'

type Props = {
  /** The habit is being added. */
  disabled: boolean
  /** Without a proposal only the button for other habits is shown. */
  hasPreset: boolean
  onSubmit: () => void
  onSkip: () => void
}

export function ButtonBlockComponent({ disabled, hasPreset, onSubmit, onSkip }: Props) {
  // The config can hide the link just when there is a proposal. Without one the main button is
  // disabled, so the link has to appear, or there would be no way on from here.
  const canDecline = useAppSelector(getShowChangeHabitPhrase) || !hasPreset
  // The title is emptied to make room for the loader, so the accessibility label keeps the
  // button's name for screen readers. The pale colour marks a missing proposal alone; while a
  // habit is being added the button keeps its normal colour.
  return (
    <View style={styles.block}>
      <Button
        size={Button.SIZE.LARGE}
        title={disabled ? '' : t('FIRST_HABIT_SELECT.BTN_TITLE')}
        accessibilityLabel={t('FIRST_HABIT_SELECT.BTN_TITLE')}
        InnerComponent={disabled ? <DoubleBounceLoader size={dw(20)} color={COLORS.WHITE} /> : null}
        disabled={disabled || !hasPreset}
        onPress={onSubmit}
        style={!hasPreset && styles.pale}
      />
      {canDecline && (
        <TouchableTextComponent
          text={t('FIRST_HABIT_SELECT.BTN_SKIP')}
          disabled={disabled}
          hitSlop={HIT_SLOP_10_H}
          onPress={onSkip}
          style={styles.decline}
          textStyle={styles.declineText}
        />
      )}
    </View>
  )
}

/**
 * The fixed height keeps the layout above from moving when the link is absent. With `flex: 1` the
 * link fills the space below the button and centres its text there.
 */
const styles = StyleSheet.create({
  block: { height: dw(105), alignItems: 'center' },
  pale: { backgroundColor: COLORS.GRAY_LIGHT },
  decline: { flex: 1, justifyContent: 'center' },
  declineText: { color: COLORS.COCOA },
})
