import { render, screen, waitFor } from '@testing-library/react'
import { TextInput } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { AnnouncedScreen } from './AnnouncedScreen'

it('moves the focus to the heading of each step, but not out of a text field', async () => {
  const draw = (step: string) => (
    <AnnouncedScreen>
      <TextComponent key={step} role="heading">
        {step}
      </TextComponent>
      <button>Next</button>
      <TextInput />
    </AnnouncedScreen>
  )
  const { rerender } = render(draw('Mood'))
  const isRead = (title: string) => waitFor(() => expect(document.title).toMatch(title))
  await isRead('Mood')
  expect(document.activeElement?.textContent).toBe('Mood')

  screen.getByRole('button').focus()
  rerender(draw('Reasons'))
  await isRead('Reasons')
  expect(document.activeElement?.textContent).toBe('Reasons')

  screen.getByRole('textbox').focus()
  rerender(draw('Details'))
  await isRead('Details')
  expect(document.activeElement).toBe(screen.getByRole('textbox'))
})
