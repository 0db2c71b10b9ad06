import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { WINDOW } from '@/ui/theme/dimensions'

/** The background of the account screens, with or without the picture. */
export const AccountScreen = ({ hasPicture = true, children }: { hasPicture?: boolean; children: ReactNode }) => (
  <View style={styles.screen}>
    {hasPicture && <Image source={IMAGES.BG} style={styles.paint} />}
    {children}
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
  // Has the window's height, so that it doesn't move when the keyboard opens.
  paint: { position: 'absolute', width: WINDOW.width, height: WINDOW.height },
})
