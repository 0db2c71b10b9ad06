import { memo } from 'react'
import { Image, StyleSheet } from 'react-native'
import { DAYS_NAMES_LIST_MUTABLE } from '@/core/dates/constants'
import { useGetHabitDescription, useSelectCurrentUserHabit } from '@/features/habits/state/description-hooks'
import { getAction } from '@/features/habits/state/description-texts'
import { Card } from '@/ui/pictures/Card'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** A card that describes the habit in one sentence. */
export const CardComponent = memo(function CardComponent({ userHabitId }: { userHabitId: number }) {
  const habit = useSelectCurrentUserHabit(userHabitId)
  const description = useGetHabitDescription({
    action: habit ? getAction(habit) : '',
    place: habit?.places?.[0],
    repeatDays: habit?.repeat_days ?? DAYS_NAMES_LIST_MUTABLE,
    time: habit?.times[0]?.time ?? null,
  })
  return (
    <Card style={styles.card}>
      <Image source={require('./icon-notification.png')} style={styles.icon} />
      <TextComponent style={styles.text}>{description}</TextComponent>
    </Card>
  )
})

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: dw(12), paddingVertical: dw(16) },
  icon: { width: dw(40), height: dw(40) },
  text: { ...FONT_STYLE.SEMI_BOLD, flex: 1, fontSize: dw(18), lineHeight: dw(25), letterSpacing: dw(-0.46) },
})
