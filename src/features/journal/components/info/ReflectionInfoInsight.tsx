import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { question: string; preview?: string; answer: string }

/** The answer to a question from Discover. */
export const ReflectionInfoInsight = memo(function ReflectionInfoInsight({ question, preview, answer }: Props) {
  return (
    <>
      {preview ? <CachedImage source={{ uri: preview }} resizeMode="cover" style={styles.picture} /> : null}
      <View style={styles.texts}>
        <TextComponent role="heading" style={styles.question}>
          {question}
        </TextComponent>
        <TextComponent style={styles.category}>{t('REFLECTION.MODALS.INSIGHT.CATEGORY')}</TextComponent>
        <TextComponent selectable style={styles.answer}>
          {answer}
        </TextComponent>
      </View>
    </>
  )
})

const styles = StyleSheet.create({
  picture: { width: '100%', height: dw(160) },
  texts: { paddingHorizontal: dw(25), paddingTop: dh(22) },
  question: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), lineHeight: dw(32), letterSpacing: dw(-0.62) },
  category: { marginTop: dh(4), color: COLORS.COCOA, fontSize: dw(15), lineHeight: dw(20) },
  answer: { marginTop: dh(20), fontSize: dw(17), lineHeight: dw(26) },
})
