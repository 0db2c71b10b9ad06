import { Image, StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10, type HitSlop } from '@/ui/theme/hit-slops'

type IconProps = {
  icon: Picture
  onPress?: () => void
  hitSlop?: HitSlop
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
}

function ContentIcon({ label, icon, iconStyle, hitSlop = HIT_SLOP_10, ...rest }: IconProps & { label: string }) {
  return (
    <TouchableComponent {...rest} hitSlop={hitSlop} aria-label={label}>
      <Image source={icon} style={[styles.icon, iconStyle]} />
    </TouchableComponent>
  )
}

export const LikeIcon = ({ isLiked, ...rest }: IconProps & { isLiked?: boolean }) => (
  <ContentIcon label={t(isLiked ? 'CONTROLS.UNLIKE' : 'CONTROLS.LIKE')} {...rest} />
)

/** The default icons can be seen on any picture. */
type OnPicture = Omit<IconProps, 'icon'> & { icon?: Picture }

export const BookmarkIcon = ({ isInBookmark, ...rest }: OnPicture & { isInBookmark?: boolean }) => (
  <ContentIcon
    label={t(isInBookmark ? 'CONTROLS.UNSAVE' : 'CONTROLS.SAVE')}
    icon={isInBookmark ? IMAGES.ICON_BOOKMARK_FULL : IMAGES.ICON_BOOKMARK_SHADOW}
    {...rest}
  />
)

export const ShareIcon = (props: OnPicture) => (
  <ContentIcon label={t('CONTROLS.SHARE')} icon={IMAGES.ICON_SHARE_SHADOW} {...props} />
)

const styles = StyleSheet.create({ icon: { width: dw(24), height: dw(24), resizeMode: 'contain' } })
