import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { BottomButtonComponent } from '@/features/onboarding/components/BottomButtonComponent'
import { IMAGES } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TallPage } from '@/ui/screens/TallPage'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { useFading } from '../use-fading'
import { ProgramCardComponent } from './ProgramCardComponent'
import { ProgramListComponent } from './ProgramListComponent'

/** Summarises the answers and how the app helps with them. */
export function ProgramComponent({ onNext }: { onNext: () => unknown }) {
  const fading = useFading(true, 300)
  return (
    <ScreenFrame
      header={null}
      background={IMAGES.BG_SELECT_RESULT}
      isAboveKeyboard={false}
      footer={
        <BottomButtonComponent
          animationValue={fading}
          hasBackground={false}
          title={t('ONBOARDING.PROGRAM.BUTTON')}
          onPress={onNext}
        />
      }
    >
      <TallPage>
        {/* The break in the text would leave a single word in the last line. */}
        <TitleComponent style={styles.title}>{t<string>('ONBOARDING.PROGRAM.TITLE').replace('\n', ' ')}</TitleComponent>
        <View style={styles.content}>
          <ProgramCardComponent />
          <ProgramListComponent />
        </View>
      </TallPage>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  title: { ...FONT_STYLE.SEMI_BOLD, marginTop: dw(55), marginHorizontal: dw(30), fontSize: dw(24), lineHeight: dw(32) },
  content: { flex: 1, justifyContent: 'center', marginBottom: dw(110), paddingHorizontal: dw(15) },
})
