/*
 * Shows a picture, a title, a text and one button that calls whichever callback the screen was
 * given. The callback arrives either directly as a prop or inside the route's parameters, so the
 * same component works in both places.
 */
import { Easing, Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { NextButtonComponent } from '@/ui/buttons/NextButtonComponent'
import type { Picture } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TallPage } from '@/ui/screens/TallPage'
import { TextComponent } from '@/ui/text/TextComponent'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { useFading } from './use-fading'

type Props = {
  /** Set if the screen is a step of the onboarding. */
  onNext?: () => unknown
  /**
   * Each level is optional, so the screen also renders when it is opened without parameters.
   */
  route?: { params?: { onNext?: () => unknown } }
}

const PICTURE = require('./picture-set-up-habit.webp') as Picture

/** Encourages people before the questions start. */
export function OnboardingSupport({ onNext, route }: Props) {
  // The prop wins over the route's parameter. With neither, `next` is undefined and a press does
  // nothing, thanks to `next?.()`. The arrow function at the button also keeps the press event
  // from reaching the callback as an argument.
  const next = onNext ?? route?.params?.onNext
  const fading = useFading(true, 200, Easing.ease)
  return (
    <ScreenFrame header={null}>
      <TallPage>
        <View style={styles.screen}>
          <Image source={PICTURE} resizeMode="contain" style={styles.picture} />
          <View style={styles.texts}>
            <TitleComponent style={styles.title}>{t('ONB_SUPPORT.TITLE')}</TitleComponent>
            <TextComponent style={styles.text}>{t('ONB_SUPPORT.DESC')}</TextComponent>
          </View>
          <NextButtonComponent title={t('ONB_SUPPORT.BUTTON')} animationValue={fading} onPress={() => next?.()} />
        </View>
      </TallPage>
    </ScreenFrame>
  )
}

/**
 * `texts` takes the height left between the picture and the button, which keeps the button at the
 * bottom.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: dh(80), paddingBottom: dh(30) },
  picture: { alignSelf: 'center', width: dw(305), height: dw(225) },
  texts: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: dw(12) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24) },
  text: { width: dw(263), fontSize: dw(18), lineHeight: dw(27), textAlign: 'center' },
})
