import type { AnimationHandle, EndResult } from './combinators'

const DEFAULT_NAME = 'animation'

/** Runs at most one animation under each name. */
export class AnimationController {
  readonly animations: Record<string, AnimationHandle | undefined> = {}

  /** Stops the animation that runs under that name. Resolves when the new one has finished or was stopped. */
  start = (animation: AnimationHandle, name?: string | null): Promise<EndResult> => {
    const slot = name ?? DEFAULT_NAME
    this.stop(slot)
    this.animations[slot] = animation
    return new Promise(resolve =>
      animation.start(result => {
        // A stopped group calls back late, when the next animation may already be running under this name.
        if (this.animations[slot] === animation) delete this.animations[slot]
        resolve(result)
      }),
    )
  }

  stop = (name: string = DEFAULT_NAME) => {
    const animation = this.animations[name]
    delete this.animations[name]
    animation?.stop()
  }

  stopAll = () => Object.keys(this.animations).forEach(name => this.stop(name))
}
