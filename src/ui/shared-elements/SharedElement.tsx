import { use, useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import { ScreenElementsContext, type SharedPart } from './screen-elements'

type Props = Omit<ViewProps, 'id'> & {
  /** A role of `SHARED_ELEMENTS_ID`, a slash and the key of the item. An empty view may have several ids. */
  id: string | string[]
  children?: ReactNode
}

/**
 * A view that moves to the element with the same id when another screen opens. During the transition a copy of the
 * children is rendered above both screens, so they must not depend on their screen's context. Without children it only
 * marks the place to which the other screen's element moves.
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
