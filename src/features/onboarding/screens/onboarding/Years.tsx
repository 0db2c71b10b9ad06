import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { YEARS } from '@/core/dates/constants'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { setUserPropertyConstant, updateProfile } from '@/features/account/state/profile'
import { NextButtonComponent } from '@/ui/buttons/NextButtonComponent'
import { SkipButton } from '@/ui/buttons/SkipButton'
import { ColumnPicker } from '@/ui/pickers/ColumnPicker'
import { CurrentRowComponent } from '@/ui/pickers/CurrentRowComponent'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { onNext: (outcome: { eventParams: { user_birth_year: number } } | { isSkip: true }) => unknown }

const HEIGHT = dh(210)
const COUNT_VISIBLE = 5

/** Asks for the year of birth. */
export function Years({ onNext }: Props) {
  const dispatch = useAppDispatch()
  const [year, setYear] = useState('1997')

  const goOn = () => {
    const birthYear = Number(year)
    // Nobody waits for the account: the onboarding goes on without it too.
    dispatch(updateProfile({ birth_year: birthYear })).catch(() => undefined)
    dispatch(setUserPropertyConstant('user_birth_year', birthYear))
    onNext({ eventParams: { user_birth_year: birthYear } })
  }
  return (
    <ScreenFrame header={null}>
      <View style={styles.screen}>
        <View style={styles.head}>
          <TextComponent role="heading" style={styles.title}>
            {t('ONBOARDING.TITLES.YEARS')}
          </TextComponent>
        </View>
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
        <NextButtonComponent onPress={goOn} />
        <SkipButton onPress={() => onNext({ isSkip: true })} />
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', paddingTop: dh(50), paddingBottom: dh(30) },
  head: { alignSelf: 'center', justifyContent: 'center', width: dw(303), height: dw(66) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), letterSpacing: dw(-0.62), textAlign: 'center' },
  wheel: { height: HEIGHT, marginBottom: dh(20) },
})
