/*
 * Draws an entry's mood icon followed by its sphere icons, and fades each group separately, so
 * that a new mood doesn't make the spheres blink. The parent's expanding row decides through
 * `isOpen` when the icons may appear.
 */
import { memo } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { Mood } from '@/features/journal/state/moods'
import type { LifeSphere } from '@/features/journal/state/records'
import { dw } from '@/ui/theme/dimensions'
import { MoodIcon } from '../moods/MoodIcon'
import { SphereIcon } from '../spheres/SphereIcon'
import { useFadingValue } from './use-fading-value'

type Props = {
  mood?: Mood | null
  spheres: readonly LifeSphere[]
  /** The row has finished expanding. */
  isOpen: boolean
}

const MOST_SPHERES = 6

/** The mood and the first life spheres of an entry in one row. */
export const MoodAndSpheresComponent = memo(function MoodAndSpheresComponent({ mood, spheres, isOpen }: Props) {
  // While the row is closed the name is empty, so the mood stays hidden until there is room for
  // it. When `isOpen` turns false, the previous mood remains in `shown` until it has faded out.
  const shownMood = useFadingValue(mood, (isOpen && mood?.id) || '')
  // The joined names identify the whole list, including spheres beyond those drawn. Reordering
  // therefore fades too, while a new array with the same names doesn't.
  const names = spheres.map(({ name = '-' }) => name).join()
  const shownSpheres = useFadingValue(spheres, isOpen ? names : '')
  return (
    <>
      {shownMood.shown ? (
        <Animated.View style={{ opacity: shownMood.opacity }}>
          <MoodIcon name={shownMood.shown.icon} style={styles.icon} />
        </Animated.View>
      ) : null}
      <Animated.View style={[styles.spheres, { opacity: shownSpheres.opacity }]}>
        {shownSpheres.shown.slice(0, MOST_SPHERES).map(({ name }, index) => (
          <SphereIcon key={index} name={name} style={styles.icon} />
        ))}
      </Animated.View>
    </>
  )
})

const styles = StyleSheet.create({
  icon: { width: dw(22), height: dw(22), marginRight: dw(7), resizeMode: 'contain' },
  spheres: { flexDirection: 'row' },
})
