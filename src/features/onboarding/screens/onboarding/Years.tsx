/*
 * Lets the person pick a year on a wheel, and either saves it and moves on or skips. The wheel
 * writes into local state only; the store changes on submit, not while scrolling.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { YEARS } from '@/core/dates/constants'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { savePersonalDetail } from '@/features/onboarding/state/personal-details'
import { NextButtonComponent } from '@/ui/buttons/NextButtonComponent'
import { SkipButton } from '@/ui/buttons/SkipButton'
import { ColumnPicker } from '@/ui/pickers/ColumnPicker'
import { CurrentRowComponent } from '@/ui/pickers/CurrentRowComponent'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { COLORS } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import type { StepProps } from './step-props'
import { StepTitle } from './StepTitle'

/**
 * The wheel's container, the highlighted row and the picker share this height, so they stay
 * aligned.
 */
const HEIGHT = dh(210)
/**
 * An odd count leaves one row in the middle. The highlight's height is a fifth of `HEIGHT`, so it
 * has to use the same count as the picker.
 */
const COUNT_VISIBLE = 5

/** Asks for the year of birth. */
export function Years({ onNext }: StepProps) {
  const dispatch = useAppDispatch()
  // Kept as a string, as the wheel reports it. Someone who submits without touching the wheel
  // saves 1997.
  const [year, setYear] = useState('1997')

  // Converts the year once, so the store and the event parameters get the same number. Skipping
  // bypasses this and dispatches nothing.
  const submit = () => {
    const birthYear = Number(year)
    dispatch(savePersonalDetail({ birth_year: birthYear }))
    onNext({ eventParams: { user_birth_year: birthYear } })
  }
  return (
    <ScreenFrame header={null}>
      <View style={styles.screen}>
        <StepTitle title={t('ONBOARDING.TITLES.YEARS')} />
        <View style={styles.wheel}>
          <CurrentRowComponent color={COLORS.DUCK_EGG_BLUE} height={HEIGHT} heightRow={HEIGHT / COUNT_VISIBLE} />
          <ColumnPicker
            data={YEARS}
            initValue={year}
            onChangeValue={setYear}
            label={t('ONBOARDING.TITLES.YEARS')}
            countVisible={COUNT_VISIBLE}
            height={HEIGHT}
          />
        </View>
        <NextButtonComponent onPress={submit} />
        <SkipButton onPress={() => onNext({ isSkip: true })} />
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', paddingBottom: dh(30) },
  wheel: { height: HEIGHT, marginBottom: dh(20) },
})
