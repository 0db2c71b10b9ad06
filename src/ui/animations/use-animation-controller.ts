import { useEffect, useState } from 'react'
import { AnimationController } from './animation-controller'

/** A component's own controller. What still runs when the component goes is stopped. */
export function useAnimationController(): AnimationController {
  const [controller] = useState(() => new AnimationController())
  useEffect(() => controller.stopAll, [controller])
  return controller
}
