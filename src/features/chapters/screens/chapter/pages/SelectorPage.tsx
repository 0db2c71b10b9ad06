import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { SelectContainer } from '@/ui/pickers/SelectContainer'
import { dh } from '@/ui/theme/dimensions'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { PageTitle } from '../../../components/PageTitle'
import { WrapperContent } from '../../../components/WrapperContent'
import type { PageProps } from './page-props'

const withOwn = (options: string[], text?: string) => [...new Set(text ? [...options, text] : options)]

/** A question with one answer. Choosing it leads on. */
export function SelectorPage({ data, draft, button, animValue, disabledButtons, onNext }: PageProps<'selector'>) {
  const { title = '', options = [], other_limit, use_for_photo = false, use_for_result = false } = data.content
  const [selected, setSelected] = useState(draft?.content.text)
  const [chips, setChips] = useState(() => withOwn(options, selected))
  // The answer of another device may come from the server after the page.
  const stored = draft?.content.text
  if (stored && selected === undefined) {
    setSelected(stored)
    setChips(withOwn(options, stored))
  }
  const choose = useHandOver(disabledButtons, text =>
    onNext({ draft: { text, title, use_for_photo, use_for_result, isSelectorAnswer: true } }),
  )
  const press = (text: string) => {
    if (!choose(text)) return
    setSelected(text)
    setChips(withOwn(chips, text))
  }
  return (
    <WrapperContent button={button} style={[styles.content, !button && styles.aboveBoat]}>
      <FadeInVertical progress={animValue} window={[0.4, 1]}>
        <View style={[styles.question, options.length > MANY && styles.aboveMany]}>
          <PageTitle text={title} />
        </View>
        <SelectContainer data={chips} selectedText={selected} limit={other_limit} onPress={press} />
      </FadeInVertical>
    </WrapperContent>
  )
}

/**
 * Hands the chosen answer over once its chip is lit, and waits with it while the page still comes in. The answer tells
 * whether the choice counts: not while another one is on its way.
 */
function useHandOver(isPageMoving: boolean, handOver: (text: string) => Promise<unknown>) {
  const [chosen, setChosen] = useState<string | null>(null)
  const isOnItsWay = useRef(false)
  const send = useLatestCallback(async (text: string) => {
    isOnItsWay.current = true
    await handOver(text)
    isOnItsWay.current = false
    setChosen(null)
  })
  useEffect(() => {
    if (chosen === null || isPageMoving || isOnItsWay.current) return
    // The chapter still finishes the change that has brought this page.
    const timer = setTimeout(send, 0, chosen)
    return () => clearTimeout(timer)
  }, [chosen, isPageMoving, send])

  return (text: string) => {
    if (chosen !== null) return false
    setChosen(text)
    return true
  }
}

/** So many answers would reach down behind the arrow. */
const MANY = 6

const styles = StyleSheet.create({
  content: { justifyContent: 'flex-start' },
  aboveBoat: { paddingBottom: dh(80) },
  // The question alone in the upper third of the screen, also when it is short.
  question: { justifyContent: 'center', minHeight: dh(176), paddingVertical: dh(20) },
  aboveMany: { minHeight: dh(120) },
})
