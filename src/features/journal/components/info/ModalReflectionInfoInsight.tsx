import { memo } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { formatDate } from '@/core/dates/date'
import { navigationService } from '@/core/navigation/navigation-service'
import type { TextInputResult } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import type { ReflectionInsightView } from '@/features/journal/state/insight-answers'
import { deleteReflectionInsight, updateReflectionInsight } from '@/features/journal/state/saving'
import { showNotificationError } from '@/ui/dialogs/banner'
import { ModalReflectionInfoWrapper } from './ModalReflectionInfoWrapper'
import { ReflectionInfoInsight } from './ReflectionInfoInsight'

type Props = {
  visible: boolean
  data: ReflectionInsightView
  /** The screen that shows it; a change returns there. */
  routeName: RouteName
  canEditInfo?: boolean
  onClose: () => void
  onHidden?: () => void
}

/** Shows the answer to a question of the content. */
export const ModalReflectionInfoInsight = memo(function ModalReflectionInfoInsight(props: Props) {
  const { visible, data, routeName, canEditInfo, onClose, onHidden } = props
  const { id, insight_id, date, question, preview, answer } = data
  const dispatch = useAppDispatch()

  const close = () => {
    trackEvent(AC.REFLECTION, AE.REFLECTION.view.close)
    onClose()
  }
  /** False leaves the text where it was typed. */
  const save = async (text: string) => {
    const isSaved = await dispatch(updateReflectionInsight(id, insight_id, formatDate(date), text)).catch(() => false)
    if (!isSaved) return false
    trackEvent(AC.CONTENT, AE.CONTENT.reflection.save, { question_id: insight_id ?? null })
    const item = { ...data, answer: text }
    navigationService.navigate(ROUTES.INSIGHT_REFLECTION_PREVIEW, { item, isEditing: true, from: routeName })
    return isSaved
  }
  const edit = () => {
    onClose()
    navigationService.navigate(ROUTES.TEXT_INPUT, {
      title: question,
      hint: t<string>('REFLECTION.REFL_FEED.HINT'),
      from: routeName,
      value: answer,
      isReflection: true,
      callback: ({ finished, value = '' }: TextInputResult) => (finished ? save(value) : undefined),
    })
  }
  const remove = async () => {
    onClose()
    const isDeleted = await dispatch(deleteReflectionInsight(id)).catch(() => false)
    if (!isDeleted) showNotificationError({ text: t('REFLECTION.LIST.NOT_DELETED') })
  }
  return (
    <ModalReflectionInfoWrapper
      {...{ visible, canEditInfo, date, onHidden }}
      onClose={close}
      onEdit={edit}
      onDelete={remove}
    >
      <ReflectionInfoInsight {...{ question, preview, answer }} />
    </ModalReflectionInfoWrapper>
  )
})
