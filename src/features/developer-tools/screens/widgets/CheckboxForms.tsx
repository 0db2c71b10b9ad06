/*
 * Shows checkboxes driven by one flag, some directly and some by its opposite. Pressing an enabled
 * box therefore flips all the enabled ones, and ticking and unticking can be watched side by side.
 * The disabled boxes stay as they are.
 */
import { useState } from 'react'
import { CheckboxComponent } from '@/ui/inputs/CheckboxComponent'
import { AUDIO } from '@/ui/theme/sounds'
import { dw } from '@/ui/theme/dimensions'
import { Form, Row } from './Forms'

export function CheckboxForms() {
  const [checked, setChecked] = useState(false)
  // Flips the flag instead of setting a fixed value, so it suits both kinds: at false, Water is
  // open and Walk is done, and either press swaps them.
  const toggle = () => setChecked(!checked)
  return (
    <>
      <Form name="with sound; already checked; large">
        <Row>
          <CheckboxComponent accessibilityLabel="Water" sound={AUDIO.HABIT_DONE} checked={checked} onPress={toggle} />
          <CheckboxComponent accessibilityLabel="Walk" checked={!checked} onPress={toggle} />
          <CheckboxComponent accessibilityLabel="Sleep" size={dw(50)} checked={checked} onPress={toggle} />
        </Row>
      </Form>
      <Form name="disabled: missed, done; without animation: open, done">
        <Row>
          <CheckboxComponent accessibilityLabel="Missed" disabled />
          <CheckboxComponent accessibilityLabel="Done" disabled checked />
          <CheckboxComponent accessibilityLabel="Plain" isDisableAnimation checked={checked} onPress={toggle} />
          <CheckboxComponent accessibilityLabel="Plain" isDisableAnimation checked={!checked} onPress={toggle} />
        </Row>
      </Form>
    </>
  )
}
