/*
 * Lets a developer type a course version and store it with a button. The heading shows the version
 * from the store, so it changes once the new one has been set, while the typed text is kept
 * locally until then.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getBaseCourseVersionForTest } from '@/features/habits/state/getters'
import { setBaseCourseVersionForTestAction } from '@/features/habits/state/slice'
import { Button } from '@/ui/buttons/Button'
import { TextInput } from '@/ui/inputs/TextInput'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'

/** Sets the course version of new habits, until the app restarts. */
export function TextInputWithButtonComponent() {
  const dispatch = useAppDispatch()
  const version = useAppSelector(getBaseCourseVersionForTest)
  // Null means that nothing has been typed yet, which differs from a field that was emptied again.
  const [text, setText] = useState<string | null>(null)
  // Typing "12" gives 12. An untouched field gives the current version, so pressing the button
  // then changes nothing.
  const wanted = text === null ? version : Number(text)
  const setVersion = () => {
    // An emptied field gives 0 and text such as "1a" gives NaN. Both are falsy, so the button does
    // nothing and the stored version stays.
    if (wanted) dispatch(setBaseCourseVersionForTestAction(wanted))
  }
  return (
    <View style={styles.card}>
      <TextComponent style={styles.title}>{`SET COURSE VERSION FOR TEST: (${version})`}</TextComponent>
      <View style={styles.row}>
        <TextInput
          value={text ?? ''}
          onChangeText={setText}
          keyboardType="numeric"
          maxLength={5}
          accessibilityLabel="Course version"
          style={styles.field}
        />
        <Button title="Set version" onPress={setVersion} style={styles.button} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { padding: dw(15), borderRadius: dw(15), backgroundColor: COLORS.WHITE, ...PAPER_SHADOW },
  title: { ...FONT_STYLE.SEMI_BOLD, marginBottom: dw(8), color: COLORS.COCOA, fontSize: dw(12) },
  row: { flexDirection: 'row', gap: dw(10) },
  field: {
    ...FONT_STYLE.REGULAR,
    flex: 1,
    minWidth: 0,
    height: dw(45),
    borderWidth: 1,
    borderRadius: dw(10),
    borderColor: COLORS.PINKISH_GREY,
    fontSize: dw(18),
  },
  button: { minWidth: dw(140), marginHorizontal: 0 },
})
