import { useEffect, useState } from 'react'
import { AnimationController } from './animation-controller'

/** A controller for the component. Stops its animations when the component unmounts. */
export function useAnimationController(): AnimationController {
  const [controller] = useState(() => new AnimationController())
  useEffect(() => controller.stopAll, [controller])
  return controller
}
