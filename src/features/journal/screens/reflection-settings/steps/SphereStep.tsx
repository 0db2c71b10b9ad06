/*
 * Lets the person choose spheres and add new ones, and keeps the choice to itself until it is
 * asked for. Presses in the grid and names from the sheet both turn the previous choice into the
 * next one through the helpers of `sphere-choice`. The parent isn't told about single changes: it
 * has to call `getData` on the handle while the step is still mounted.
 */
import { useImperativeHandle, useMemo, useState, type Ref } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { TEXT_LIMITS } from '@/core/texts/limits'
import type { LifeSphere } from '@/features/journal/state/records'
import { getSpheres } from '@/features/journal/state/slice'
import { between } from '@/ui/animations/between'
import { OtherModal } from '@/ui/pickers/OtherModal'
import { dh } from '@/ui/theme/dimensions'
import { addSphere, beginChoice, getChosen, toggleSphere } from './sphere-choice'
import { SpherePicker } from './SpherePicker'
import type { StepHandle } from './step-handle'
import { StepTitle, type StepProgress } from './StepTitle'

type Props = {
  ref: Ref<StepHandle>
  title: string
  value: readonly LifeSphere[]
  animValue: StepProgress
}

const ADD_SPHERE = { i18nTitle: 'MODALS.ADD_SPHERE.TITLE', i18nPlaceholder: 'MODALS.ADD_SPHERE.PLACEHOLDER' }

/** Asks which life spheres influenced the mood. Several or none can be chosen. */
export function SphereStep({ ref, title, value, animValue }: Props) {
  // `value` is read on the first render only. A later change of the prop doesn't reach the choice
  // until the step is mounted anew.
  const [choice, setChoice] = useState(() => beginChoice(value))
  const [isAdding, setIsAdding] = useState(false)
  // `getData` holds the choice of the render that created it, so the handle is rebuilt with each
  // new choice. Without the dependency it would return an outdated one.
  useImperativeHandle(ref, () => ({ getData: () => getChosen(choice) }), [choice])

  const saved = useAppSelector(getSpheres)
  // Suggests stored titles that the grid doesn't offer yet: with "Garden" and "Music" stored and
  // "Garden" in the grid, only "Music" is left.
  const hints = useMemo(() => {
    const offered = choice.spheres.map(({ title }) => title)
    return saved.map(sphere => sphere.title).filter(each => !offered.includes(each))
  }, [saved, choice.spheres])

  // The spheres start at 0.4, before the title ends at 0.6, so the two overlap for a moment.
  const opacity = useMemo(() => between(animValue, 0.4, 1), [animValue])
  return (
    <View style={styles.step}>
      <StepTitle animValue={animValue} end={0.6}>
        {title}
      </StepTitle>
      <Animated.View style={[styles.spheres, { opacity }]}>
        <SpherePicker
          {...choice}
          activeSphereHandler={sphere => setChoice(before => toggleSphere(before, sphere))}
          openAddModal={() => setIsAdding(true)}
        />
      </Animated.View>
      <OtherModal
        visible={isAdding}
        onHide={() => setIsAdding(false)}
        limit={TEXT_LIMITS.CREATE_SPHERE}
        modalInfo={ADD_SPHERE}
        hints={hints}
        onPressOtherVariant={sphere => {
          // Ignores unfinished text when the sheet is closed.
          if (!isAdding) return
          // The updater works on the latest choice, even if another change is still waiting to be
          // rendered.
          setChoice(before => addSphere(before, sphere))
          setIsAdding(false)
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  step: { marginTop: dh(13) },
  spheres: { marginTop: dh(13) },
})
