/*
 * Shows one row per answer and a button to skip. Choosing a row stores the answer and moves on in
 * the same press, without a second button to confirm. The chosen id takes both ways, into the
 * stored details and into the parameters of the step's event, while skipping stores nothing.
 */
import { Easing, StyleSheet, View } from 'react-native'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { savePersonalDetail } from '@/features/onboarding/state/personal-details'
import { SkipButton } from '@/ui/buttons/SkipButton'
import type { Picture } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { dh, dw } from '@/ui/theme/dimensions'
import { AnswerRow } from './questions/AnswerRow'
import type { StepProps } from './step-props'
import { StepTitle } from './StepTitle'
import { useFading } from './use-fading'

/**
 * The ids are stored and reported as they are, so changing one changes the data; the texts are
 * only translation keys.
 */
const GENDERS = [
  { id: 'female', text: 'ONB_MOTIVATION.FEMALE', image: require('./female.png') as Picture },
  { id: 'male', text: 'ONB_MOTIVATION.MALE', image: require('./male.png') as Picture },
  { id: 'other', text: 'ONB_MOTIVATION.OTHER', image: require('./other.png') as Picture },
]

/** Asks how people see themselves. */
export function Gender({ onNext }: StepProps) {
  const dispatch = useAppDispatch()
  const fading = useFading(true, 450, Easing.ease)
  const choose = (gender: string) => {
    // Not awaited, so the next step doesn't wait for the result.
    dispatch(savePersonalDetail({ gender }))
    onNext({ eventParams: { user_gender: gender } })
  }
  return (
    <ScreenFrame header={null}>
      <StepTitle title={t('ONB_MOTIVATION.TITLE')} />
      <View style={styles.rows}>
        {GENDERS.map(({ id, text, image }) => (
          <AnswerRow key={id} id={id} title={t(text)} image={image} onPress={choose} />
        ))}
      </View>
      <SkipButton animValue={fading} onPress={() => onNext({ isSkip: true })} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ rows: { gap: dw(12), marginTop: dh(10) } })
