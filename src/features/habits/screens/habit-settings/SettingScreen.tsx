import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { IMAGES } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { ControlHeaderText } from '../../components/ControlHeaderText'

type Props = {
  isSaveShow?: boolean
  /** Writes what is chosen into the draft of the edit screen; then this screen goes. */
  onSave: () => void
  /** How far the content is scrolled. */
  scrollValue?: AnimatedNodeInput
  children: ReactNode
}

/** One setting of the habit on a screen of its own. "Cancel" leaves the draft as it was. */
export function SettingScreen({ isSaveShow = true, onSave, scrollValue, children }: Props) {
  const save = () => {
    onSave()
    navigationService.goBack()
  }
  return (
    <ScreenFrame
      background={IMAGES.BG_BROWN_LARGE}
      color={COLORS.VERY_LIGHT_PINK_FIVE}
      header={
        <ControlHeaderText
          isShowTitle={false}
          isSaveShow={isSaveShow}
          onBack={navigationService.goBack}
          onSave={save}
          animValue={scrollValue}
        />
      }
    >
      {children}
    </ScreenFrame>
  )
}

export const SettingTitle = ({ text }: { text: string }) => (
  <TextComponent role="heading" style={styles.title}>
    {text}
  </TextComponent>
)

const styles = StyleSheet.create({
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    marginHorizontal: dw(35),
    fontSize: dw(26),
    lineHeight: dw(35),
    letterSpacing: dw(-0.67),
    textAlign: 'center',
  },
})
