/*
 * Lays a half-transparent black layer with a centred indicator over the parent while `isLoading`
 * is set, and renders nothing otherwise. A custom loader takes the place of the spinner and gets
 * the darker of two backgrounds, 0.3 instead of 0.15.
 */
import { memo, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'

type Props = {
  /**
   * Counts as false when left out, so the parent stays uncovered.
   */
  isLoading?: boolean
  /** Shown instead of the spinner. */
  customLoader?: ReactNode
}

/** Covers its parent while something loads, so that nothing there can be pressed. */
export const FullScreenLoaderComponent = memo(function FullScreenLoaderComponent({
  isLoading = false,
  customLoader,
}: Props) {
  // Unmounts the layer instead of hiding it, so touches reach the parent again.
  if (!isLoading) return null
  return (
    <View
      role="progressbar"
      aria-label={t('CONTROLS.LOADING')}
      style={[styles.cover, customLoader ? styles.dark : styles.light]}
    >
      {customLoader ?? <ActivityIndicator size="large" color={COLORS.WHITE} />}
    </View>
  )
})

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: getColorAlpha(COLORS.BLACK, 0.3) },
  light: { backgroundColor: getColorAlpha(COLORS.BLACK, 0.15) },
})
