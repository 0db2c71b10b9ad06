import { act, render, screen } from '@testing-library/react'
import { useRef } from 'react'
import { TextInput, View } from 'react-native'
import { beginTransition } from '@/platform/app-life/transitions'
import { useNoKeysWhileCovered, type Focused } from './use-no-keys-while-covered'

it('restores the focus of a screen, and leaves it to the screen that covers it again', () => {
  const listeners: Record<string, () => void> = {}
  const navigation: Focused = {
    addListener: (event, listener) => {
      listeners[event] = listener
      return () => undefined
    },
  }
  function Covered() {
    const view = useRef<View>(null)
    useNoKeysWhileCovered(view, navigation)
    return (
      <View ref={view}>
        <TextInput aria-label="below" />
      </View>
    )
  }
  render(
    <>
      <Covered />
      <TextInput aria-label="above" />
    </>,
  )
  const field = (name: string) => screen.getByLabelText(name)
  const passTransition = (event: 'blur' | 'focus') => {
    const end = beginTransition()
    listeners[event]()
    return act(end)
  }

  field('below').focus()
  passTransition('blur')
  expect(document.activeElement).toBe(document.body)
  passTransition('focus')
  expect(document.activeElement).toBe(field('below'))

  const end = beginTransition()
  listeners.blur()
  listeners.focus()
  listeners.blur()
  field('above').focus()
  act(end)
  expect(document.activeElement).toBe(field('above'))
})
