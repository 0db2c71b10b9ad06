/*
 * Shows the picture and the name of the habit in one row, and for a custom habit makes the picture
 * and a pencil open the name screen. Which picture appears depends first on jobs and then on
 * isCustom, so exactly one of the three variants is rendered.
 */
import { memo, type ReactNode } from 'react'
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { createShadow } from '@/ui/theme/shadow'
import { RoutineIconComponent } from '../../components/RoutineIconComponent'
import type { RoutineJob } from '../../state/records'

/**
 * The defaults of the component replace undefined but not null, so each field that may be null is
 * also checked or rendered as null. An empty jobs array still counts as a routine.
 */
type Props = {
  /** URL of the picture. */
  icon?: string | null
  /** A custom habit, whose name and icon can be changed. */
  isCustom?: boolean
  /** Routines only. */
  jobs?: readonly RoutineJob[] | null
  title?: string | null
}

/**
 * Shared by the picture and the pencil, so both send the same event and lead to the same screen.
 */
function rename() {
  trackEvent(AC.HABIT_SETTINGS, AE.HABIT_SETTINGS.custom_name.edit)
  navigationService.navigate(ROUTES.ADD_HABIT_NAME)
}

const RenameButton = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <TouchableComponent accessibilityLabel={t('CONTROLS.RENAME')} hitSlop={HIT_SLOP_10} onPress={rename} style={style}>
    {children}
  </TouchableComponent>
)

/** The icon and name of the edited habit. */
export const Header = memo(function Header({ icon = null, isCustom = false, jobs = null, title = null }: Props) {
  // Null for a missing or empty URL. The round holder is rendered anyway, so the title keeps its
  // place.
  const picture = icon ? <CachedImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} /> : null
  return (
    <View style={styles.row}>
      {jobs ? <RoutineIconComponent jobs={jobs} style={styles.jobs} /> : null}
      {!jobs && !isCustom ? <View style={styles.holder}>{picture}</View> : null}
      {!jobs && isCustom ? <RenameButton style={styles.holder}>{picture}</RenameButton> : null}
      <TextComponent role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </TextComponent>
      {isCustom && (
        <RenameButton>
          <Image source={IMAGES.EDIT_HABIT_BLACK} style={styles.pencil} />
        </RenameButton>
      )}
    </View>
  )
})

/**
 * The holder is a circle because its radius is half of its width. Its padding of 10 on both sides
 * leaves 40 - 20 = 20, the size of the icon. The title may shrink, so a long name is cut to one
 * line and the pencil stays in the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: dw(5), paddingHorizontal: dw(15) },
  jobs: { marginRight: dw(10) },
  holder: {
    width: dw(40),
    height: dw(40),
    marginRight: dw(12),
    padding: dw(10),
    borderRadius: dw(20),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.LIGHT_PEACH, opacity: 1, radius: dw(4), offset: dw(1) }),
  },
  icon: { width: dw(20), height: dw(20) },
  title: { ...FONT_STYLE.SEMI_BOLD, flexShrink: 1, fontSize: dw(22), letterSpacing: dw(-0.57) },
  pencil: { width: dw(20), height: dw(20), marginLeft: dw(10) },
})
