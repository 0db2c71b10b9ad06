import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { trackEventCounter } from '@/core/analytics/event-counter'
import { AC, AE, AP } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { t } from '@/core/texts'
import { InsightCard } from '@/features/discover/components/InsightCard'
import { getContentParams } from '@/features/discover/state/content-params'
import type { InsightItem } from '@/features/discover/state/records'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { dh, dw } from '@/ui/theme/dimensions'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { Buttons } from '../../../components/page-buttons/Buttons'
import { PageTitle } from '../../../components/PageTitle'
import { WrapperContent } from '../../../components/WrapperContent'
import type { PageProps } from './page-props'

export function BonusArticleMainScreen({ data: { content: article }, onNext, ...page }: PageProps<'bonus_article'>) {
  return (
    <BonusPage
      {...page}
      item={article as InsightItem}
      title={t('CHAPTER.BONUS_ARTICLE.TITLE')}
      cardFrom={0.2}
      onOpen={() => onNext({ article })}
      onButtonPress={() =>
        void trackEventCounter(AC.COUNTER.article, AE.COUNTER.open, { article_id: article.id, source: 'course' })
      }
    />
  )
}

export function QuizMain({ data: { content: quiz }, onNext, ...page }: PageProps<'bonus_quiz'>) {
  return (
    <BonusPage
      {...page}
      item={quiz as InsightItem}
      title={t('CHAPTER.BONUS_QUIZ.TITLE')}
      isAtTop
      cardFrom={0.4}
      // Enabled at once, because the chapter ignores a second press anyway.
      disabledButtons={false}
      onOpen={() => onNext({ quiz })}
    />
  )
}

type Props = Pick<
  PageProps,
  'animValue' | 'animValueButton' | 'backgroundColor' | 'button' | 'disabledButtons' | 'onSkip'
> & {
  item: InsightItem
  title: string
  /** The progress at which the card starts to appear, after the title. */
  cardFrom: number
  isAtTop?: boolean
  onOpen: () => unknown
  onButtonPress?: () => void
}

const { preview, open } = AE.CONTENT

/** Offers an item from the feed. The chapter opens it and continues after it was finished. */
function BonusPage({ item, title, cardFrom, isAtTop = false, onOpen, onButtonPress, ...page }: Props) {
  const track = useLatestCallback((event: string) =>
    trackEvent(AC.CONTENT, event, getContentParams(item, AP.CONTENT.source.course_bonus, event)),
  )
  useEffect(() => void track(preview), [track])
  const openItem = () => {
    track(open)
    return onOpen()
  }
  return (
    <>
      <WrapperContent button={page.button} style={[styles.content, isAtTop && styles.atTop]}>
        <FadeInVertical progress={page.animValue} window={[0, 0.6]}>
          <PageTitle text={title} style={styles.title} />
        </FadeInVertical>
        <FadeInVertical progress={page.animValue} window={[cardFrom, 1]}>
          <InsightCard item={item} withoutBookmark isVisibleLikes={false} onPress={openItem} />
        </FadeInVertical>
      </WrapperContent>
      <Buttons
        button={page.button}
        animValue={page.animValueButton}
        disabled={page.disabledButtons}
        colorGradient={page.backgroundColor}
        onNext={() => {
          onButtonPress?.()
          return openItem()
        }}
        onSkip={page.onSkip}
      />
    </>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: dh(10), paddingBottom: dh(10) },
  atTop: { justifyContent: 'flex-start' },
  title: { width: dw(285), marginBottom: dh(20), fontSize: dw(24), lineHeight: 1.38 * dw(24) },
})
