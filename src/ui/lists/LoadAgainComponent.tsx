/*
 * Runs `load` on mount and moves between three states: a loader while waiting, `FailedLoad` after
 * a rejection, and nothing after success. The result of `load` is ignored here, so the caller has
 * to get the items in another way.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FailedLoad } from './FailedLoad'

type Props = { load: () => Promise<unknown> }

/** Shown instead of a missing list: loads it at once, and offers a button if that fails. */
export function LoadAgainComponent({ load }: Props) {
  const [state, setState] = useState<'loading' | 'failed' | 'loaded'>('loading')
  // Going back to "loading" also removes `FailedLoad`, and with it the button, until the promise
  // settles.
  const tryToLoad = () => {
    setState('loading')
    load().then(
      () => setState('loaded'),
      () => setState('failed'),
    )
  }
  // Lets the effect below run once per mount, although `tryToLoad` is new at each render. A
  // changed `load` does not start another load by itself.
  const start = useEffectEvent(tryToLoad)
  useEffect(() => start(), [])

  if (state === 'loaded') return null
  return (
    <View style={styles.container}>
      {state === 'loading' ? (
        <DoubleBounceLoader size={dw(40)} color={COLORS.DULL_TEAL} />
      ) : (
        <FailedLoad onTryAgain={tryToLoad} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: dw(200) },
})
