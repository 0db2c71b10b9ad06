import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import type { SuperStoryItem } from '@/features/discover/state/records'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_5 } from '@/ui/theme/hit-slops'
import { setHiddenBanner } from '../../state/slice'
import type { CoachBanner } from '../use-get-banner'

type Props = {
  banner: CoachBanner
  toSuperstory: (story: SuperStoryItem, disableShared?: boolean) => void
}

/** The banner that opens the super story of a habit. It can be closed once the story was watched. */
export const SuperstoryBannerComponent = memo(function SuperstoryBannerComponent(props: Props) {
  const { banner, toSuperstory } = props
  const { userHabitId, story, image, isLarge } = banner
  const dispatch = useAppDispatch()
  const hide = () => dispatch(setHiddenBanner({ hidden: true, superstoryId: story.id, userHabitId }))
  return (
    <View style={styles.banner}>
      <TouchableComponent
        accessibilityLabel={t(isLarge ? 'COACH.BANNER.NEW' : 'COACH.BANNER.WATCHED')}
        onPress={() => toSuperstory(story, true)}
      >
        <Image source={image} style={[styles.picture, !isLarge && styles.smallPicture]} fadeDuration={0} />
      </TouchableComponent>
      {isLarge ? null : (
        <TouchableComponent
          accessibilityLabel={t('CONTROLS.CLOSE')}
          hitSlop={HIT_SLOP_5}
          onPress={hide}
          style={styles.close}
        >
          <Image source={IMAGES.ICON_CLOSE_BROWN_SMALL} style={styles.closeIcon} />
        </TouchableComponent>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  banner: { marginHorizontal: dw(11), marginBottom: dw(13) },
  picture: { width: '100%', height: dw(113), resizeMode: 'contain' },
  smallPicture: { height: dw(88) },
  // Some of the pictures are dark.
  close: {
    position: 'absolute',
    top: dw(5),
    right: dw(5),
    borderRadius: dw(14),
    backgroundColor: getColorAlpha(COLORS.WHITE, 0.6),
  },
  closeIcon: { width: dw(28), height: dw(28) },
})
