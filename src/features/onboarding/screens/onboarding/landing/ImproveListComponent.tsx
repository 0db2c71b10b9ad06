/*
 * Reads the chosen goals from the store and shows each as a small bordered label, in the order in
 * which the store holds them.
 */
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getGoals } from '@/features/onboarding/state/slice'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** The chosen goals. */
export function ImproveListComponent() {
  const goals = useAppSelector(getGoals)
  // The goal is both the React key and a part of the text keys, so the goals have to be unique.
  // Icon and title form one string, so they wrap together as one text. Without goals, an empty row
  // remains.
  return (
    <View style={styles.goals}>
      {goals.map(goal => (
        <View key={goal} style={styles.goal}>
          <TextComponent style={styles.text}>
            {`${t(`ONBOARDING.GOALS.${goal}.ICON`)} ${t(`ONBOARDING.GOALS.${goal}.TITLE`)}`}
          </TextComponent>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  goals: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: dw(8) },
  goal: {
    paddingVertical: dw(5),
    paddingHorizontal: dw(10),
    borderWidth: 1,
    borderColor: COLORS.GRAY_LIGHT,
    borderRadius: dw(20),
  },
  text: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(12) },
})
