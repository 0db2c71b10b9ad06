import { Image, StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10, type HitSlop } from '@/ui/theme/hit-slops'

type IconProps = {
  icon: Picture
  onPress: () => void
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

export const BookmarkIcon = ({ isInBookmark, ...rest }: IconProps & { isInBookmark?: boolean }) => (
  <ContentIcon label={t(isInBookmark ? 'CONTROLS.UNSAVE' : 'CONTROLS.SAVE')} {...rest} />
)

export const ShareIcon = (props: IconProps) => <ContentIcon label={t('CONTROLS.SHARE')} {...props} />

const styles = StyleSheet.create({ icon: { width: dw(24), height: dw(24), resizeMode: 'contain' } })
