/*
 * Lays out a question page: an optional card, the title with its subtitle, the wheel, and the
 * buttons beneath. It counts the elements that are present, gets a time window for each, and gives
 * every `FadeInVertical` the shared `animValue` with its own window, so they appear one after
 * another. `button` goes to both `WrapperContent` and `Buttons`, because the first reserves the
 * height that the second fills.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import type { PageButton } from '@/features/courses/state/page-records'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { getCrossingStartEndValues } from '@/ui/animations/crossing-windows'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FadeInVertical } from './FadeInVertical'
import { Buttons } from './page-buttons/Buttons'
import { SHOWN } from './page-buttons/page-button-styles'
import { PageTitle } from './PageTitle'
import { WrapperContent } from './WrapperContent'

export type WheelPageProps = {
  button?: PageButton | null
  /** The entrance animations of the page and its button. Without them everything is visible at once. */
  animValue?: AnimatedNodeInput
  animValueButton?: AnimatedNodeInput
  disabledButtons?: boolean
  onNext: () => unknown
  onSkip?: () => unknown
}

type Props = WheelPageProps & {
  /** Shown above the title. */
  card?: ReactNode
  title?: string
  titleStyle?: StyleProp<TextStyle>
  subtitle?: string
  wheel: ReactNode
  /** How much the entrance animations of consecutive elements overlap. */
  crossing: number
}

/** A page with a question and a wheel for the answer. */
export function WheelPage(props: Props) {
  const { card, title, titleStyle, subtitle, wheel, crossing } = props
  const { button, animValue = SHOWN, animValueButton, disabledButtons, onNext, onSkip } = props
  // Absent elements must not take up a window, or the entrance would pause where they are missing.
  const count = [card, title, subtitle, wheel].filter(Boolean).length
  const [first, ...others] = getCrossingStartEndValues(count, { crossing })
  // With all four elements the card takes `first`, and title, subtitle and wheel take the three
  // `others`. Without a card the title takes `first` and the subtitle `others[0]`. The wheel
  // always takes the last one; if it is the only element, `others` is empty and `FadeInVertical`
  // falls back to [0, 1].
  const [titleWindow, subtitleWindow] = card ? others : [first, ...others]
  return (
    <>
      <WrapperContent button={button} style={styles.content}>
        {card ? (
          <FadeInVertical progress={animValue} window={first}>
            {card}
          </FadeInVertical>
        ) : null}
        <View style={styles.question}>
          <FadeInVertical progress={animValue} window={titleWindow}>
            <PageTitle text={title} style={titleStyle} />
          </FadeInVertical>
          {subtitle ? (
            <FadeInVertical progress={animValue} window={subtitleWindow}>
              <TextComponent style={styles.subtitle}>{subtitle}</TextComponent>
            </FadeInVertical>
          ) : null}
        </View>
        <FadeInVertical progress={animValue} window={others.at(-1)}>
          {wheel}
        </FadeInVertical>
      </WrapperContent>
      <Buttons button={button} animValue={animValueButton} disabled={disabledButtons} onNext={onNext} onSkip={onSkip} />
    </>
  )
}

/**
 * `space-evenly` spreads the card, the question and the wheel over the free height. Title and
 * subtitle share one block, so just the `gap` separates them.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'space-evenly', paddingTop: dh(10) },
  question: { gap: dh(12) },
  subtitle: {
    alignSelf: 'center',
    width: dw(325),
    fontSize: dw(18),
    lineHeight: dw(26),
    letterSpacing: dw(-0.46),
    textAlign: 'center',
  },
})
