import { StyleSheet, type Animated, type ViewStyle } from 'react-native'
import { closedBox } from '@/platform/frame/closed-box'
import { dw } from '@/ui/theme/dimensions'
import { BIG_HABIT_MARGIN_ITEM } from '../card-sizes'
import { createScriptedMotion, SIDE_SCALE, SIDE_SHIFTS, type SlotMotion } from './scripted-slot-motion'

/**
 * Newer browsers let a style follow a list by themselves. They move the cards together with the list then, also while
 * the script is busy; older ones draw each step by script.
 */
export const createSlotMotion = (scrollValue: Animated.Value, index: number, width: number): SlotMotion =>
  isScripted() ? createScriptedMotion(scrollValue, index, width) : MOTION

/** Whether the cards need to be told of each step of the list. */
export const isScripted = () => !CSS.supports?.('animation-timeline: --slot')

/** The way of a slot through the list, from one place beside the middle to the other. */
const TIMELINE = '--slot'
const percent = (place: number) => `${50 + 50 * place}%`

const followSlot = (keyframes: object) =>
  ({
    // In a list, or an animated view looks for moving values in it.
    animationKeyframes: [keyframes],
    animationTimeline: TIMELINE,
    animationTimingFunction: 'linear',
    animationFillMode: 'both',
    animationDuration: '1ms',
  }) as ViewStyle

const MOTION = StyleSheet.create({
  slot: {
    viewTimelineName: TIMELINE,
    viewTimelineAxis: 'inline',
    viewTimelineInset: `${BIG_HABIT_MARGIN_ITEM}px`,
    // Room for shadows, and for the pulse around the card that adds a habit.
    ...closedBox(dw(20)),
  } as ViewStyle,
  card: followSlot(
    Object.fromEntries(
      SIDE_SHIFTS.map(({ place, shift }) => {
        const scale = 1 - Math.abs(place) * (1 - SIDE_SCALE)
        return [percent(place), { transform: `translateX(${100 * shift}%) scale(${scale})` }]
      }),
    ),
  ),
  ring: followSlot({ '0%': { opacity: 0 }, '50%': { opacity: 1 }, '100%': { opacity: 0 } }),
})
