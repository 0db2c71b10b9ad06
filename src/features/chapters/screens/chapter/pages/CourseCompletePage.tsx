import { Animated, StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { between } from '@/ui/animations/between'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { WrapperContent } from '../../../components/WrapperContent'
import type { PageProps } from './page-props'

const FROM_ABOVE = dh(-30)

/** Congratulates on a finished course. */
export function CourseCompletePage({ button, animValue }: PageProps<'course_complete'>) {
  const common = { progress: animValue, offset: FROM_ABOVE }
  return (
    <WrapperContent button={button} style={styles.column}>
      <Animated.Image
        source={require('../you-can-picture.webp')}
        style={[styles.picture, { opacity: between(animValue, 0, 0.4) }]}
      />
      <FadeInVertical {...common} window={[0.3, 0.7]}>
        <TextComponent role="heading" style={styles.title}>
          {t('CHAPTER.COURSE_COMPLETE.TITLE')}
        </TextComponent>
      </FadeInVertical>
      <FadeInVertical {...common} window={[0.6, 1]}>
        <TextComponent style={styles.description}>{t('CHAPTER.COURSE_COMPLETE.DESCRIPTION')}</TextComponent>
      </FadeInVertical>
    </WrapperContent>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'flex-start', paddingTop: dh(20), paddingHorizontal: dw(25) },
  picture: { width: dw(225), height: dh(185), resizeMode: 'contain' },
  title: {
    ...FONT_STYLE.BOLD,
    marginTop: dh(25),
    color: COLORS.DARK_GREEN_BLUE,
    fontSize: dw(28),
    letterSpacing: dw(-0.72),
    textAlign: 'center',
  },
  description: {
    marginTop: dh(15),
    fontSize: dw(20),
    lineHeight: dw(30),
    letterSpacing: dw(-0.51),
    textAlign: 'center',
  },
})
