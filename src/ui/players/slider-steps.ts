import type { AccessibilityActionEvent, ViewProps } from 'react-native'

/** Lets screen readers move a slider by five seconds. */
export const createSteps = (move: (seconds: number) => void): ViewProps => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    move(nativeEvent.actionName === 'increment' ? 5 : -5),
})
