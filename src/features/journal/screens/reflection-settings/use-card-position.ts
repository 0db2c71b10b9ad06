import { useMemo, useState } from 'react'
import { Animated, type LayoutChangeEvent } from 'react-native'
import { dh } from '@/ui/theme/dimensions'
import type { useStepChange } from './use-step-change'

/**
 * Positions of the card and the step below it. Both move up while the person types, until the card is outside the
 * screen, and down in the last step, where the title needs the space.
 */
export function useCardPosition({ values, hasOpened }: ReturnType<typeof useStepChange>) {
  const [heightCard, measureCard] = useHeight()
  const [heightTitle, measureTitle] = useHeight()
  const distanceUp = heightCard + dh(45)
  const animated = useMemo(() => {
    const cardOffset = interpolate(values.card, -(hasOpened ? distanceUp : dh(75)), 0)
    const titleOffset = interpolate(values.title, 0, heightTitle)
    return {
      cardAndStep: { transform: [{ translateY: Animated.add(cardOffset, titleOffset) }] },
      card: { opacity: values.card },
      title: { opacity: values.title, transform: [{ translateY: interpolate(values.title, -dh(55), 0) }] },
    }
  }, [values, hasOpened, distanceUp, heightTitle])
  return { animated, distanceUp, measureCard, measureTitle }
}

const interpolate = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] })

function useHeight() {
  const [height, setHeight] = useState(0)
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)
  return [height, measure] as const
}
