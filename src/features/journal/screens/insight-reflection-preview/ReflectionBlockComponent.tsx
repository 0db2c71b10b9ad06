import { StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { DateStatic } from '@/features/journal/components/cards/DateStatic'
import { REFLECTION_TYPES } from '@/features/journal/state/constants'
import type { ReflectionInsightView } from '@/features/journal/state/insight-answers'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_20 } from '@/ui/theme/hit-slops'
import { PAPER_SHADOW } from '@/ui/theme/shadow'

type Props = { item: ReflectionInsightView; userHabitId?: number }

/** The routes of answering, which are removed from the stack when the journal opens. */
const ANSWERING = [ROUTES.INSIGHT_REFLECTION_PREVIEW, ROUTES.TEXT_INPUT, ROUTES.INSIGHT_STORY]

/** The new entry with a link to the journal. */
export function ReflectionBlockComponent({ item, userHabitId }: Props) {
  const openJournal = () => {
    const route = ROUTES.INSIGHT_REFLECTION_PREVIEW
    const result = { finished: true, route, data: item, type: REFLECTION_TYPES.QUESTION }
    navigationService.modifyStack(ANSWERING, [{ name: ROUTES.REFLECTION_LIST, params: { result, userHabitId } }])
  }
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <TextComponent role="heading" style={styles.heading}>
          {t('REFLECTION.FEED_PREVIEW.YOUR_JOURNAL')}
        </TextComponent>
        <TouchableTextComponent
          text={t('REFLECTION.FEED_PREVIEW.SEE_ALL')}
          textStyle={styles.link}
          hitSlop={HIT_SLOP_20}
          onPress={openJournal}
        />
      </View>
      <ReflectionSmallCardComponent date={item.date} image={item.preview} title={item.question} />
    </View>
  )
}

type CardProps = { date: Date; image?: string; title: string }

/** A compact card of a new entry. */
function ReflectionSmallCardComponent({ date, image, title }: CardProps) {
  return (
    <View style={styles.card}>
      {image ? <CachedImage source={{ uri: image }} resizeMode="cover" style={styles.picture} /> : null}
      <TextComponent style={styles.title}>{title}</TextComponent>
      <DateStatic date={date} />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginHorizontal: dw(15) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: dh(12),
    paddingHorizontal: dw(5),
  },
  heading: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(20), letterSpacing: dw(-0.51) },
  link: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN, fontSize: dw(15), letterSpacing: dw(-0.38) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: dw(10),
    paddingRight: dw(20),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  picture: { width: dw(84), height: dw(66), borderRadius: dw(9) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    flex: 1,
    marginHorizontal: dw(14),
    fontSize: dw(16),
    lineHeight: dw(21),
    letterSpacing: dw(-0.41),
  },
})
