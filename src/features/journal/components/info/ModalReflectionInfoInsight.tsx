import { memo } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { RouteName } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { changeAnswer } from '@/features/journal/state/answer-question'
import type { ReflectionInsightView } from '@/features/journal/state/insight-answers'
import { deleteReflectionInsight } from '@/features/journal/state/saving'
import { showNotificationError } from '@/ui/dialogs/banner'
import { ModalReflectionInfoWrapper } from './ModalReflectionInfoWrapper'
import { ReflectionInfoInsight } from './ReflectionInfoInsight'

type Props = {
  visible: boolean
  data: ReflectionInsightView
  /** The route that shows it and to which editing returns. */
  routeName: RouteName
  canEditInfo?: boolean
  onClose: (then?: () => void) => void
  onHidden?: () => void
}

/** Shows the answer to a question from Discover. */
export const ModalReflectionInfoInsight = memo(function ModalReflectionInfoInsight(props: Props) {
  const { visible, data, routeName, canEditInfo, onClose, onHidden } = props
  const { id, date, question, preview, answer } = data
  const dispatch = useAppDispatch()

  const close = () => {
    trackEvent(AC.REFLECTION, AE.REFLECTION.view.close)
    onClose()
  }
  // Once the sheet has gone, which would take the focus from the text.
  const edit = () => onClose(() => void dispatch(changeAnswer(data, routeName)))
  const remove = () =>
    onClose(async () => {
      const isDeleted = await dispatch(deleteReflectionInsight(id)).catch(() => false)
      if (!isDeleted) showNotificationError({ text: t('REFLECTION.LIST.NOT_DELETED') })
    })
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
