import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { SelectContainer } from '@/ui/pickers/SelectContainer'
import { dh } from '@/ui/theme/dimensions'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { PageTitle } from '../../../components/PageTitle'
import { WrapperContent } from '../../../components/WrapperContent'
import type { PageProps } from './page-props'

const withOwn = (options: string[], text?: string) => [...new Set(text ? [...options, text] : options)]

/** A question with a single choice. Choosing an answer opens the next page. */
export function SelectorPage({ data, draft, button, animValue, disabledButtons, onNext }: PageProps<'selector'>) {
  const { title = '', options = [], other_limit, use_for_photo = false, use_for_result = false } = data.content
  const [selected, setSelected] = useState(draft?.content.text)
  const [chips, setChips] = useState(() => withOwn(options, selected))
  // The answer given on another device may load after the page has opened.
  const stored = draft?.content.text
  if (stored && selected === undefined) {
    setSelected(stored)
    setChips(withOwn(options, stored))
  }
  const choose = useSubmitOnce(disabledButtons, text =>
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
 * Submits the chosen answer after its chip is highlighted and the page has finished its entrance animation. Returns
 * false if another answer is already being submitted.
 */
function useSubmitOnce(isPageMoving: boolean, handOver: (text: string) => Promise<unknown>) {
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
    // Delayed, because the chapter still has to finish the change to this page.
    const timer = setTimeout(send, 0, chosen)
    return () => clearTimeout(timer)
  }, [chosen, isPageMoving, send])

  return (text: string) => {
    if (chosen !== null) return false
    setChosen(text)
    return true
  }
}

/** From this many answers on, the list would reach below the button. */
const MANY = 6

const styles = StyleSheet.create({
  content: { justifyContent: 'flex-start' },
  aboveBoat: { paddingBottom: dh(80) },
  // The question takes up the top third of the screen, even if it is short.
  question: { justifyContent: 'center', minHeight: dh(176), paddingVertical: dh(20) },
  aboveMany: { minHeight: dh(120) },
})
