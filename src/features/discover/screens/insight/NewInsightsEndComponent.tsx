/*
 * Draws a closing marker driven by two values that run from 0 to 1: progress plays the vector, and
 * reveal then fades in the title and the subtitle. Both start at 0, so the texts stay invisible
 * until runAnimation turns true.
 */
import { memo, useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { Vector } from '@/platform/vector-animation/Vector'
import { sequence, timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/**
 * Marks the end of the new content. When it becomes visible, its tick is animated, then the texts appear one by one.
 */
export const NewInsightsEndComponent = memo(function NewInsightsEndComponent({
  runAnimation,
}: {
  runAnimation: boolean
}) {
  const controller = useAnimationController()
  // The initializer runs once, so the values outlive re-renders and the animation isn't put back
  // to 0.
  const [{ progress, reveal }] = useState(() => ({ progress: new Animated.Value(0), reveal: new Animated.Value(0) }))
  // When runAnimation turns false again nothing is reset, so what was revealed stays.
  useEffect(() => {
    if (!runAnimation) return
    void controller.start(
      sequence([
        timing(progress, { toValue: 1, duration: 300, useNativeDriver: false }),
        timing(reveal, { toValue: 1, duration: 600 }),
      ]),
    )
  }, [runAnimation, controller, progress, reveal])

  return (
    <View style={styles.column}>
      <Vector source={END_MARKER} progress={progress} style={styles.tick} />
      <Animated.View style={rise(reveal, 0, 0.5)}>
        <TextComponent style={styles.title}>{t('INSIGHT.NEW_INSIGHT_END.TITLE')}</TextComponent>
      </Animated.View>
      <Animated.View style={rise(reveal, 0.5, 1)}>
        <TextComponent style={styles.subtitle}>{t('INSIGHT.NEW_INSIGHT_END.SUBTITLE')}</TextComponent>
      </Animated.View>
    </View>
  )
})

const END_MARKER = require('../../../../../assets/animations/end-marker.json')

/**
 * Maps one part of reveal to a fade and a rise. At 0.75 the title is fully shown, while the
 * subtitle is at opacity 0.5 and halfway up.
 */
function rise(reveal: Animated.Value, from: number, to: number) {
  // Without the clamp the subtitle would have an opacity of -1 at reveal 0, and the title would
  // rise past its place after 0.5.
  const interpolate = (atStart: number, atEnd: number) =>
    reveal.interpolate({ inputRange: [from, to], outputRange: [atStart, atEnd], extrapolate: 'clamp' })
  return { opacity: interpolate(0, 1), transform: [{ translateY: interpolate(dh(15), 0) }] }
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', width: '100%' },
  tick: { width: dw(70), height: dw(70) },
  title: { ...FONT_STYLE.SEMI_BOLD, marginTop: dh(10), fontSize: dw(18) },
  subtitle: { marginTop: dh(4), color: COLORS.COCOA, fontSize: dw(14) },
})
