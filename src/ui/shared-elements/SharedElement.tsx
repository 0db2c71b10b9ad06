import { use, useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import { ScreenElementsContext, type SharedPart } from './screen-elements'

type Props = Omit<ViewProps, 'id'> & {
  /** A role of `SHARED_ELEMENTS_ID`, a slash and the key of what is shown. A place may stand for several. */
  id: string | string[]
  children?: ReactNode
}

/**
 * A part of a screen that travels to its partner when the other screen opens. On its way the children are drawn once
 * more above both screens, so they must not ask which screen they are on. One without children only marks a place.
 */
export function SharedElement({ id, style, children, ...rest }: Props) {
  const screen = use(ScreenElementsContext)
  const [isHidden, hide] = useState(false)
  const part = useRef<SharedPart>({ view: null, style, children, hide }).current

  useLayoutEffect(() => {
    part.style = style
    part.children = children
  })
  const ids = String(id)
  useLayoutEffect(() => {
    const removals = ids.split(',').map(each => screen?.add(each, part))
    return () => removals.forEach(remove => remove?.())
  }, [screen, ids, part])
  return (
    <View
      {...rest}
      ref={view => void (part.view = view)}
      collapsable={false}
      style={isHidden ? [style, HIDDEN] : style}
    >
      {children}
    </View>
  )
}

const HIDDEN = { opacity: 0 }
