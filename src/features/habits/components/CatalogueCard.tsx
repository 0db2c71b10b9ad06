/*
 * Builds a card from a picture, a content area and an optional badge, and gives the animated parts
 * shared element ids that end in `keyShare`. The caller decides on the badge, the sizes and the
 * content, and can put a CardTitle with the same key into it. The badge's shared element is
 * rendered even without a badge, so its id exists on each card.
 */
import type { ReactNode } from 'react'
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { TouchableComponent, type TouchableProps } from '@/ui/buttons/TouchableComponent'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { CARD_SHADOW } from '@/ui/theme/shadow'
import type { CatalogueHabit } from '../state/records'
import { HabitImageComponent } from './HabitImageComponent'

/**
 * Whatever the component doesn't destructure reaches TouchableComponent through `press`, so a new
 * prop of the card itself must be taken out there as well.
 */
type Props = Pick<TouchableProps, 'aria-label' | 'holdsButtons' | 'onPress'> & {
  habit: CatalogueHabit
  /** Suffix of the shared element ids, for the transition to the page that the card opens. */
  keyShare: string
  /** A badge on the corner of the picture. */
  label: Picture | null
  style: StyleProp<ViewStyle>
  pictureStyle?: StyleProp<ViewStyle>
  contentStyle: StyleProp<ViewStyle>
  /** Content below the picture. */
  children: ReactNode
}

/** The layout that all cards of the catalogue share. */
export function CatalogueCard({
  habit,
  keyShare,
  label,
  style,
  pictureStyle,
  contentStyle,
  children,
  ...press
}: Props) {
  // The badge is compared by identity, so the caller must pass the constant from IMAGES. The new
  // badge narrows the `emptyLabel` element from dw(96) to dw(80).
  const { id, icon_active, type } = habit
  const isNew = label === IMAGES.LABEL_NEW
  return (
    <TouchableComponent hasOpacity={false} {...press} style={[styles.card, style]}>
      <HabitImageComponent
        habitId={id}
        icon={icon_active}
        type={type}
        keyShare={keyShare}
        style={[styles.picture, pictureStyle]}
      />
      <View style={contentStyle}>
        <SharedElement id={`${ID.BG}/${keyShare}`} style={styles.background} />
        <SharedElement id={`${ID.EMPTY_BG}/${keyShare}`} style={styles.empty} />
        <SharedElement
          id={`${ID.EMPTY_LABEL}/${keyShare}`}
          style={[styles.emptyLabel, isNew && styles.emptyLabelNew]}
        />
        {children}
      </View>
      <SharedElement id={`${ID.LABEL_FROM}/${keyShare}`} style={styles.label}>
        {label && <Image source={label} style={styles.labelPicture} />}
      </SharedElement>
    </TouchableComponent>
  )
}

type TitleProps = { keyShare: string; name: string; numberOfLines?: number }

/**
 * Separate from the card, so the caller can place it anywhere in the content. With the key `7` its
 * id ends in `/7`, like those of the card.
 */
export const CardTitle = ({ keyShare, name, numberOfLines }: TitleProps) => (
  <SharedElement id={`${ID.TITLE}/${keyShare}`}>
    <TextComponent numberOfLines={numberOfLines} style={styles.title}>
      {name}
    </TextComponent>
  </SharedElement>
)

/**
 * The card doesn't clip its children, so the picture and the white background round their own
 * outer corners. All three must use this radius, or a corner would stick out of the card.
 */
const CORNER = dw(15)

const styles = StyleSheet.create({
  card: {
    borderRadius: CORNER,
    backgroundColor: COLORS.WHITE,
    ...CARD_SHADOW,
  },
  picture: { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  background: {
    ...StyleSheet.absoluteFill,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: COLORS.WHITE,
    pointerEvents: 'none',
  },
  empty: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  emptyLabel: {
    position: 'absolute',
    top: -dw(5),
    right: dw(25),
    width: dw(96),
    height: dw(30),
    pointerEvents: 'none',
  },
  emptyLabelNew: { width: dw(80) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(16), letterSpacing: -dw(0.41) },
  label: { position: 'absolute', top: dw(15), left: -dw(5), width: dw(56), height: dw(60), pointerEvents: 'none' },
  labelPicture: { width: '100%', height: '100%', resizeMode: 'contain' },
})
