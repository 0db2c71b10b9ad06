import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Weekday } from '@/core/dates/constants'
import { t } from '@/core/texts'
import { dh, dw } from '@/ui/theme/dimensions'
import { DayItem } from './DayItem'
import { getDaysWeek, THEMES, toggleDay, type DaysTheme } from './days-week'

type Props = {
  /** The selected days, at least one, in the order in which they were selected. */
  select: readonly Weekday[]
  onSelect: (days: Weekday[]) => void
  /** Called at every press on a day, before `onSelect`, even if the selection does not change. */
  onPressDay?: (day: Weekday) => void
  /** Called at a press on "Every day" if that changes the selection. */
  onPressAllDays?: () => void
  theme?: DaysTheme
}

function DaysWeekPickerView({ select, onSelect, onPressDay, onPressAllDays, theme = THEMES.BROWN }: Props) {
  const [days] = useState(getDaysWeek)
  const isEveryDay = select.length === days.length

  const pressDay = (day: Weekday) => {
    onPressDay?.(day)
    const after = toggleDay(select, day)
    if (after !== select) onSelect([...after])
  }
  const pressEveryDay = () => {
    if (isEveryDay) return
    onPressAllDays?.()
    onSelect([...days])
  }
  return (
    <View style={styles.picker}>
      <View style={styles.days}>
        {days.map(day => (
          <DayItem
            key={day}
            title={t(`DATE_FMT.DAYS_SHORT.${day}`)}
            label={t(`DATE_FMT.DAYS.${day}`)}
            isActive={!isEveryDay && select.includes(day)}
            onPress={() => pressDay(day)}
            theme={theme}
            style={styles.day}
          />
        ))}
      </View>
      <DayItem title={t('DATE_FMT.EVERY_DAY')} isActive={isEveryDay} onPress={pressEveryDay} theme={theme} />
    </View>
  )
}

/** Selects days of the week. If all are selected, only "Every day" is highlighted. */
export const DaysWeekPicker = Object.assign(memo(DaysWeekPickerView), { THEMES })

const styles = StyleSheet.create({
  picker: { alignSelf: 'stretch', gap: dh(10) },
  days: { flexDirection: 'row', justifyContent: 'space-between' },
  day: { width: dw(45) },
})
