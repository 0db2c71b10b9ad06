/*
 * Checks where the keyboard focus goes as screens are covered and shown again. A hand-made
 * navigation collects the listeners of two nested screens, and `emit` plays its events to them.
 * The events are sent while a transition is open, and the expectations follow once it has ended
 * inside `act`.
 */
import { act, render, screen } from '@testing-library/react'
import { useRef, type ReactNode } from 'react'
import { TextInput, View } from 'react-native'
import { beginTransition } from '@/platform/app-life/transitions'
import { useNoKeysWhileCovered, type Focused } from './use-no-keys-while-covered'

it('restores the focus of a screen, and leaves it to the screen that covers it again', () => {
  const listeners: [event: string, listener: () => void][] = []
  const navigation: Focused = {
    addListener: (...listener) => {
      listeners.push(listener)
      return () => undefined
    },
  }
  // Both screens share this navigation, so one event reaches the outer and the inner one.
  const emit = (event: 'blur' | 'focus') => listeners.forEach(([name, listener]) => name === event && listener())
  function Covered({ children }: { children: ReactNode }) {
    const view = useRef<View>(null)
    useNoKeysWhileCovered(view, navigation)
    return <View ref={view}>{children}</View>
  }
  render(
    <>
      {/* A tab is a screen in a screen. */}
      <Covered>
        <Covered>
          <TextInput aria-label="below" />
        </Covered>
      </Covered>
      <TextInput aria-label="above" />
    </>,
  )
  const field = (name: string) => screen.getByLabelText(name)
  const passTransition = (event: 'blur' | 'focus') => {
    const end = beginTransition()
    emit(event)
    return act(end)
  }

  field('below').focus()
  passTransition('blur')
  expect(document.activeElement).toBe(document.body)
  passTransition('focus')
  expect(document.activeElement).toBe(field('below'))

  // Three events fall into one transition, and the other field takes the focus before it ends. The
  // focus event in the middle must not bring the focus back to the field below.
  const end = beginTransition()
  emit('blur')
  emit('focus')
  emit('blur')
  field('above').focus()
  act(end)
  expect(document.activeElement).toBe(field('above'))
})
