import { t } from '@/core/texts'
import type { InsightItem } from '@/features/discover/state/records'
import { BonusPage } from './BonusPage'
import type { PageProps } from './page-props'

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
