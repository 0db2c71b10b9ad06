import { useCardAnimation } from '@react-navigation/stack'
import { useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNoKeysWhileCovered, type Focused } from '../lists/use-no-keys-while-covered'
import { endFlight } from './flight-layer'
import { ScreenElements, ScreenElementsContext, screenElements } from './screen-elements'

type Props = { route: { key: string }; navigation: Focused; children: ReactNode }

/** Wraps a screen of a stack and collects its shared elements. */
export function SharedScreen({ route: { key }, navigation, children }: Props) {
  const [elements] = useState(() => new ScreenElements())
  const view = useRef<View>(null)
  useNoKeysWhileCovered(view, navigation)
  const { progress } = useCardAnimation().current
  useLayoutEffect(() => {
    elements.progress = progress
  }, [elements, progress])
  useLayoutEffect(() => {
    elements.root = view.current
    screenElements.set(key, elements)
    return () => {
      endFlight(key)
      screenElements.delete(key)
    }
  }, [key, elements])
  return (
    <ScreenElementsContext value={elements}>
      <View ref={view} collapsable={false} style={styles.screen}>
        {children}
      </View>
    </ScreenElementsContext>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
