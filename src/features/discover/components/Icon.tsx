import { memo } from 'react'
import { Image, StyleSheet } from 'react-native'
import { IMAGES } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { INSIGHT_TYPES } from '../state/constants'
import type { InsightItem } from '../state/records'

/** The icon beside the title of quizzes and questions. */
export const Icon = memo(function Icon({ item: { type } }: { item: InsightItem }) {
  if (type === INSIGHT_TYPES.QUIZ)
    return <Image source={IMAGES.ICON_BACK_BLACK} style={[styles.arrow, styles.turned]} />
  if (type === INSIGHT_TYPES.REFLECTION_QUESTION)
    return <Image source={require('./icon-plus.png')} style={styles.plus} />
  return null
})

const styles = StyleSheet.create({
  arrow: { width: dw(18), height: dw(18) },
  turned: { transform: [{ rotate: '180deg' }] },
  plus: { width: dw(20), height: dw(20) },
})
