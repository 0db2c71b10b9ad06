import { trackEventCounter } from '@/core/analytics/event-counter'
import { AC, AE } from '@/core/analytics/names'
import { t } from '@/core/texts'
import type { InsightItem } from '@/features/discover/state/records'
import { BonusPage } from './BonusPage'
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
