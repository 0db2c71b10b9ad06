/*
 * Shows the person's name and three statistics from the store on one card. Pressing the name opens
 * the screen for editing it. The card loads nothing itself: it renders whatever numbers the store
 * has, and shows a dash for a missing one. The font size is decided once for all three numbers, so
 * that they look alike.
 */
import { Image, StyleSheet, View } from 'react-native'
import { trackEventProfile } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { getProfileStats } from '@/features/statistics/state/selectors'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { Card } from '@/ui/pictures/Card'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** From this value on, all three numbers get a smaller font, so that they fit side by side. */
const LARGE_NUMBER = 100

export function ProfileCard() {
  const name = useAppSelector(selectUserNameWithoutDefault)
  const stats = useAppSelector(getProfileStats)
  // One value is enough to shrink them all: 7, 12 and 100 give true, 7, 12 and 99 give false. A
  // missing value counts as small, because comparing undefined with a number is false. The check
  // covers every field of the stats object, so a field added there would influence the size too.
  const isLargeNumber = Object.values(stats).some(value => value >= LARGE_NUMBER)
  const editName = () => {
    trackEventProfile(AE.PROFILE.name_edit.open)
    navigationService.navigate(ROUTES.EDIT_NAME, { from: ROUTES.PROFILE })
  }
  // An empty name is treated like a missing one: the placeholder appears in italics and a
  // different colour, and pressing it still leads to the editing screen.
  return (
    <Card style={styles.card}>
      <Image source={require('./avatar.png')} style={styles.avatar} />
      <View style={styles.column}>
        <TouchableComponent onPress={editName} accessibilityLabel={t('EDIT_NAME.TITLE')} style={styles.nameRow}>
          <TextComponent numberOfLines={1} style={[styles.name, !name && styles.noName]}>
            {name || t('ADD_NAME.YOUR_NAME')}
          </TextComponent>
          <Image source={IMAGES.ICON_EDIT} style={styles.edit} />
        </TouchableComponent>
        <View style={styles.items}>
          <CardItem value={stats.activeDays} name="ACTIVE_DAYS" isLargeNumber={isLargeNumber} />
          <CardItem value={stats.activeHabits} name="ACTIVE_HABITS" isLargeNumber={isLargeNumber} />
          <CardItem value={stats.userReflections} name="REFLECTIONS" isLargeNumber={isLargeNumber} />
        </View>
      </View>
    </Card>
  )
}

/**
 * Zero is a real value and is shown as 0; only null or undefined becomes a dash. The label has a
 * singular form for exactly 1: ACTIVE_DAYS then reads PROFILE.PROFILE_CARD.ACTIVE_DAYS_ONE, while
 * 0, 2 and a missing value use the key without the ending.
 */
const CardItem = ({ value, name, isLargeNumber }: { value?: number; name: string; isLargeNumber: boolean }) => (
  <View style={styles.item}>
    {/* Large already. What is left of the line is for the label. */}
    <TextComponent maxFontSizeMultiplier={1} style={[styles.number, isLargeNumber && styles.smallNumber]}>
      {value ?? '–'}
    </TextComponent>
    <TextComponent style={[styles.label, isLargeNumber && styles.smallLabel]}>
      {t(`PROFILE.PROFILE_CARD.${name}${value === 1 ? '_ONE' : ''}`)}
    </TextComponent>
  </View>
)

/**
 * The avatar is as high as the card, and the card's left corners share its radius of dw(47.5), so
 * both outlines match; change them together. The small variants replace only the font size and
 * keep the line height, so the row doesn't become lower when a number reaches the limit.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height: dw(100),
    marginTop: dw(10),
    paddingHorizontal: 0,
    paddingVertical: 0,
    borderRadius: dw(15),
    borderTopLeftRadius: dw(47.5),
    borderBottomLeftRadius: dw(47.5),
  },
  avatar: { width: dw(100), height: dw(100), borderRadius: dw(47.5), borderWidth: 5, borderColor: COLORS.WHITE },
  column: { justifyContent: 'center', width: dw(220), marginLeft: dw(10) },
  nameRow: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  name: { ...FONT_STYLE.SEMI_BOLD, flexShrink: 1, maxWidth: dw(198), fontSize: dw(22), letterSpacing: dw(-0.57) },
  noName: { ...FONT_STYLE.ITALIC, color: COLORS.COCOA },
  edit: { width: dw(16), height: dw(16), marginLeft: dw(10) },
  items: { flexDirection: 'row', justifyContent: 'space-between', marginTop: dw(2) },
  item: { flexDirection: 'row', alignItems: 'center' },
  number: {
    ...FONT_STYLE.SEMI_BOLD,
    marginRight: dw(5),
    color: COLORS.BLUE_GREEN,
    fontSize: dw(29),
    lineHeight: dw(36),
    letterSpacing: dw(-0.75),
  },
  smallNumber: { fontSize: dw(24) },
  label: { color: COLORS.COCOA, fontSize: dw(10), lineHeight: dw(12) },
  smallLabel: { fontSize: dw(8.5) },
})
