/*
 * Draws an entry's day in one of two forms: plain day and month, or a calendar picture that can be
 * pressed. Both forms take their date and opacity from the same fade, so a changed day disappears
 * before the next one is drawn. The caller picks the form and handles the press.
 */
import { memo } from 'react'
import { Image, StyleSheet } from 'react-native'
import { formatDate } from '@/core/dates/date'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_15 } from '@/ui/theme/hit-slops'
import { DateStatic } from './DateStatic'
import { useFadingValue } from './use-fading-value'

type Props = { date?: Date | null; isPressableDate: boolean; onPressDate?: () => void }

/** The day of an entry. While the entry is being written, it is a button to change the day. */
export const DateElement = memo(function DateElement({ date, isPressableDate, onPressDate }: Props) {
  // Days are compared by their formatted text, so a new Date object that formats alike starts no
  // fade. A missing date has an empty name, which fades the old day out.
  const { shown, opacity } = useFadingValue(date, date ? formatDate(date) : '')
  // This return must stay below the hook, because React needs the same hooks in each render even
  // if `isPressableDate` changes.
  if (!isPressableDate) return <DateStatic date={shown} animValue={opacity} />
  // The label uses `date` rather than `shown`, so a screen reader gets the new day while the old
  // number is still fading.
  return (
    <TouchableComponent
      onPress={onPressDate}
      hitSlop={HIT_SLOP_15}
      accessibilityLabel={t('REFLECTION.SETTINGS.CHANGE_DATE', { date: date ? formatDate(date, 'D MMMM') : '' })}
      style={styles.calendar}
    >
      <Image source={CALENDAR} style={styles.leaf} />
      <TextComponent isAnimated style={[styles.day, { opacity }]}>
        {shown ? formatDate(shown, 'D') : ''}
      </TextComponent>
    </TouchableComponent>
  )
})

const CALENDAR = require('../icon-calendar.png')

const styles = StyleSheet.create({
  // Aligned with the title.
  calendar: { alignItems: 'center', justifyContent: 'center', width: dw(38), height: dw(38), marginVertical: dw(-6) },
  leaf: { position: 'absolute', width: '100%', height: '100%' },
  day: {
    ...FONT_STYLE.BOLD,
    marginTop: dw(8),
    color: COLORS.BLUE_GREEN,
    fontSize: dw(14),
    lineHeight: dw(18),
    letterSpacing: dw(-0.36),
  },
})
