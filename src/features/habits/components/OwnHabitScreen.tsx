import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { WINDOW } from '@/ui/theme/dimensions'

type Props = { isHabitCreation?: boolean; children: ReactNode }

/** The background for naming a custom habit and choosing its icon: that of Today, or of the edit screen. */
export const OwnHabitScreen = ({ isHabitCreation, children }: Props) => (
  <View style={styles.screen}>
    <Image source={isHabitCreation ? IMAGES.BG_TODAY : IMAGES.BG_BROWN_LARGE} style={styles.picture} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.VERY_LIGHT_PINK_FIVE },
  // Has the window's height, so that it doesn't move when the keyboard opens.
  picture: { position: 'absolute', width: WINDOW.width, height: WINDOW.height },
})
