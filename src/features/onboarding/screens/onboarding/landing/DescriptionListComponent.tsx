/*
 * Turns a fixed table of rows into pictures with a title, a subtitle and a paragraph. The table
 * holds only ids and pictures; the words are looked up by keys built from the id, so the component
 * needs no props.
 */
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { questionImages } from '@/features/onboarding/components/question-images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/**
 * The order here is the order on the screen. Each `id` is both the React key and a part of the
 * text keys, so renaming one means renaming its texts too.
 */
const ROWS = [
  { id: 'CONSISTENTLY', image: questionImages.INSIGHTFUL_CONTENT },
  { id: 'WISELY', image: questionImages.ICON_GREAT },
  { id: 'MINDFULLY', image: questionImages.ICON_OK_SECOND },
]

/** A list of how the plan helps. */
export function DescriptionListComponent() {
  return (
    <View style={styles.list}>
      <TextComponent style={styles.heading}>{t('ONBOARDING.LANDING.DESCRIPTION_PLAN.SUBTITLE')}</TextComponent>
      {ROWS.map(({ id, image }) => {
        // Fills in the part of the key that the row's texts share. In the first row,
        // `text('TITLE')` reads `ONBOARDING.LANDING.DESCRIPTION_LIST.CONSISTENTLY.TITLE`.
        const text = (name: string) => t(`ONBOARDING.LANDING.DESCRIPTION_LIST.${id}.${name}`)
        // The paragraph is joined from four parts, with the second and the fourth highlighted. JSX
        // drops the line breaks between them, so any space at a seam has to be in the texts
        // themselves. Nesting the highlighted parts lets them flow and wrap within the same
        // paragraph.
        return (
          <View key={id} style={styles.row}>
            <View style={styles.box}>
              <Image source={image} resizeMode="contain" style={styles.picture} />
            </View>
            <View style={styles.texts}>
              <TextComponent style={styles.title}>{text('TITLE')}</TextComponent>
              <TextComponent style={styles.subtitle}>{text('SUBTITLE')}</TextComponent>
              <TextComponent style={styles.text}>
                {text('TEXT.A')}
                <TextComponent style={styles.highlighted}>{text('TEXT.B_HIGHLIGHTED')}</TextComponent>
                {text('TEXT.C')}
                <TextComponent style={styles.highlighted}>{text('TEXT.D_HIGHLIGHTED')}</TextComponent>
              </TextComponent>
            </View>
          </View>
        )
      })}
    </View>
  )
}

/**
 * `texts` takes the width beside the box, so long texts wrap within the row.
 */
const styles = StyleSheet.create({
  list: { gap: dw(18), paddingHorizontal: dw(15), paddingBottom: dw(20) },
  heading: { fontSize: dw(16), textAlign: 'center' },
  row: { flexDirection: 'row', gap: dw(12) },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(55),
    height: dw(55),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
  },
  picture: { width: dw(36), height: dw(36) },
  texts: { flex: 1 },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(16) },
  subtitle: { ...FONT_STYLE.BOLD, color: COLORS.SPRUCE, fontSize: dw(16) },
  text: { marginTop: dw(4), fontSize: dw(14), lineHeight: dw(20) },
  highlighted: { ...FONT_STYLE.SEMI_BOLD_ITALIC, color: COLORS.DUSTY_ORANGE },
})
