import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { PageTitle } from '@/features/chapters/components/PageTitle'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { IMAGES } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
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

export const SettingTitle = ({ text }: { text: string }) => <PageTitle text={text} style={styles.title} />

const styles = StyleSheet.create({ title: { width: dw(305) } })
