import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { ShadowComponent } from '@/ui/headers/ShadowComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { SelectContainer } from '@/ui/pickers/SelectContainer'
import { dh, dw } from '@/ui/theme/dimensions'
import { SettingScreen, SettingTitle } from './SettingScreen'

type Props = {
  title: string
  suggestions: readonly string[]
  /** Chosen texts in the order of choosing. Custom ones get chips too. */
  chosen: readonly string[]
  /** Several texts can be chosen; otherwise a new choice replaces the old one. */
  isMultiple?: boolean
  onSave: (chosen: string[]) => void
}

/** A screen to choose one or several texts, or write a custom one. */
export function ChipsScreen({ title, suggestions, chosen: before, isMultiple = false, onSave }: Props) {
  const [chosen, setChosen] = useState([...before])
  const [chips, setChips] = useState(() => [...new Set([...suggestions, ...before])])
  const [isTouched, setIsTouched] = useState(false)
  const [scrollValue] = useState(() => new Animated.Value(0))
  const onScroll = useScrollEvent(scrollValue)

  const take = (text: string) => {
    setIsTouched(true)
    setChosen(isMultiple ? [...chosen.filter(other => other !== text), text] : [text])
  }
  const press = useLatestCallback((text: string) => {
    if (!chosen.includes(text)) return take(text)
    setIsTouched(true)
    setChosen(chosen.filter(other => other !== text))
  })
  const write = useLatestCallback((text: string) => {
    const written = text.trim()
    if (!chips.includes(written)) setChips([...chips, written])
    take(written)
  })

  return (
    <SettingScreen isSaveShow={isTouched} onSave={() => onSave(chosen)}>
      <View style={styles.head}>
        <SettingTitle text={title} />
        <ShadowComponent scrollYAnimatedValue={scrollValue} />
      </View>
      <Animated.ScrollView
        bounces={false}
        // For the dialog with the text field, whose touches pass through here too.
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={styles.content}
      >
        <SelectContainer
          data={chips}
          selectedText={isMultiple ? null : chosen[0]}
          selectedTextArray={isMultiple ? chosen : null}
          onPress={press}
          onWritten={write}
        />
      </Animated.ScrollView>
    </SettingScreen>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: dw(50) },
  head: { zIndex: 1, justifyContent: 'center', height: dh(138) },
})
