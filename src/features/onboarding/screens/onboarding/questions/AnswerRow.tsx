import { StyleSheet } from 'react-native'
import { AnimationOnbLine } from '@/features/onboarding/components/AnimationOnbLine'
import type { OnbButtonProps } from '@/features/onboarding/components/AnimationOnbButton'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props<Id extends string> = Pick<
  OnbButtonProps<Id>,
  'id' | 'title' | 'subtitle' | 'image' | 'isActive' | 'onPress'
> & { size?: keyof typeof SIZES }

const SIZES = {
  large: { height: 132, picture: 92, besidePicture: 20, fontSize: 22 },
  // Four of them end above the lighthouse.
  medium: { height: 86, picture: 58, besidePicture: 18, fontSize: 18 },
  small: { height: 68, picture: 48, besidePicture: 16, fontSize: 18 },
}

/** One answer of a question: a picture with a text beside it. */
export function AnswerRow<Id extends string>({ size = 'medium', ...answer }: Props<Id>) {
  const { height, picture, besidePicture, fontSize } = SIZES[size]
  return (
    <AnimationOnbLine
      {...answer}
      hasOpacity={false} // would look dirty on the dark background
      selectedColor={COLORS.FADED_ORANGE}
      style={{ minHeight: dw(height) }}
      imageStyle={{ width: dw(picture), height: dw(picture), marginHorizontal: dw(besidePicture) }}
      textContentContainerStyle={styles.texts}
      titleStyle={[styles.left, { fontSize: dw(fontSize) }]}
      subtitleStyle={styles.left}
    />
  )
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: dw(2), paddingRight: dw(15) },
  left: { textAlign: 'left' },
})
