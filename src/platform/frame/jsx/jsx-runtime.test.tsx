import { render } from '@testing-library/react'
import Image from '../sharp-image.web'
import { jsx } from './jsx-runtime.web'

it('draws a photo anew when its address changes, also where its place has a key', () => {
  const draw = (uri: string) => [jsx(Image, { source: { uri } } as object, 'place')]
  const { container, rerender } = render(draw('/a.png'))
  const former = container.querySelector('img')
  rerender(draw('/b.png'))
  expect(container.querySelector('img')).not.toBe(former)
})
