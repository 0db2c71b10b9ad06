import { StyleSheet } from 'react-native'
import { OwnPicture } from '@/ui/pictures/OwnPicture'
import { IMAGES } from '@/ui/pictures/images'
import { dh, dw } from '@/ui/theme/dimensions'
import { TAB_BAR_HEIGHT } from '@/ui/theme/tab-bar'

/** Also the header's background, at the same position, so that the header blends in. */
export const TodayBackground = () => <OwnPicture source={IMAGES.BG_TODAY} style={styles.picture} resizeMode="cover" />

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, width: dw(375), height: dh(667) + TAB_BAR_HEIGHT },
})
