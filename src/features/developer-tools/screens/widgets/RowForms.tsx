import { useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { SnapList } from '@/ui/lists/SnapList'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw, WINDOW } from '@/ui/theme/dimensions'
import { Form } from './Forms'

const CARDS = Array.from({ length: 12 }, (_, index) => index + 1)
const LARGE = dw(276)
const SMALL = dw(135)

export function RowForms() {
  const [rest, setRest] = useState('')
  const [scroll] = useState(() => new Animated.Value(3 * LARGE))
  const follow = (name: string) => (index: number, isByHand: boolean) =>
    setRest(`${name} ${index + 1}${isByHand ? '' : ' (by code)'}`)

  const card = (name: string, number: number) => (
    <TouchableComponent onPress={() => setRest(`pressed ${number}`)} style={styles.card}>
      <TextComponent>{`${name} ${number}`}</TextComponent>
    </TouchableComponent>
  )
  return (
    <>
      <Form name={`one at a time, in the middle: ${rest}`}>
        <SnapList
          oneByOne
          items={CARDS}
          keyOf={String}
          size={LARGE}
          pad={(WINDOW.width - LARGE) / 2}
          startIndex={3}
          scrollValue={scroll}
          onRest={follow('card')}
          renderItem={(number, index) => {
            const scale = scroll.interpolate({
              inputRange: [index - 1, index, index + 1].map(place => place * LARGE),
              outputRange: [0.8, 1, 0.8],
              extrapolate: 'clamp',
            })
            return <Animated.View style={{ transform: [{ scale }] }}>{card('Card', number)}</Animated.View>
          }}
        />
      </Form>
      <Form name="row that begins at the left">
        <SnapList
          items={CARDS}
          keyOf={String}
          size={SMALL}
          pad={dw(15)}
          onRest={follow('tile')}
          renderItem={number => card('Tile', number)}
        />
      </Form>
    </>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    height: dw(90),
    margin: dw(5),
    borderRadius: dw(15),
    backgroundColor: COLORS.DUCK_EGG_BLUE,
  },
})
