import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'

export type PageButtonProps = {
  onPress?: () => unknown
  disabled?: boolean
  /** 0 hidden, 1 shown, 2 hidden again. */
  animValue?: AnimatedNodeInput
}
