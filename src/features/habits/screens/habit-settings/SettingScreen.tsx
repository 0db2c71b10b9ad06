import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { PageTitle } from '@/features/chapters/components/PageTitle'
import { IMAGES } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { ControlHeaderText } from '../../components/ControlHeaderText'

type Props = {
  isSaveShow?: boolean
  /** Must write the value to the draft of the edit screen. This screen closes after that. */
  onSave: () => void
  children: ReactNode
}

/** The layout of a screen for a single setting. "Cancel" doesn't change the draft. */
export function SettingScreen({ isSaveShow = true, onSave, children }: Props) {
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
        />
      }
    >
      {children}
    </ScreenFrame>
  )
}

export const SettingTitle = ({ text }: { text: string }) => <PageTitle text={text} style={styles.title} />

const styles = StyleSheet.create({ title: { width: dw(305) } })
