/*
 * Renders the dialogs that can lie over the wizard and passes their results on. Leaving and
 * choosing a day both depend on `openDialog`, so they can't be visible together, and each way out
 * of them calls `closeDialog`, because the caller owns that state. The third dialog ignores
 * `openDialog` and shows as long as the wizard holds an unfinished entry. Its confirm button
 * answers `false` to start anew, its cancel button `true` to go on.
 */
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { formatDate } from '@/core/dates/date'
import type { ThemeName } from '@/features/journal/components/themes'
import { ExitModal } from '@/ui/dialogs/ExitModal'
import { DatePickerModal } from './steps/DatePickerModal'
import type { ReflectionWizard } from './use-reflection-wizard'

type Props = {
  wizard: ReflectionWizard
  color: ThemeName
  openDialog: 'exit' | 'date' | null
  closeDialog: () => void
  /** The earliest day that can be chosen. */
  minDate?: string | null
  onDateChosen: (date: Date) => void
}

/** The questions whether to leave and whether to go on with an unfinished entry, and the choice of the day. */
export function WizardDialogs(props: Props) {
  const { wizard, color, openDialog, closeDialog, minDate, onDateChosen } = props
  const closeDate = () => {
    trackEvent(AC.REFLECTION, AE.REFLECTION.date.close)
    closeDialog()
  }
  const saveDate = (date: Date) => {
    trackEvent(AC.REFLECTION, AE.REFLECTION.date.success, { reflection_date: formatDate(date) })
    // The request to close comes before the date is handed on, so `onDateChosen` may open
    // something else without it being closed again here.
    closeDialog()
    onDateChosen(date)
  }
  return (
    <>
      <ExitModal
        color={color}
        visible={openDialog === 'exit'}
        onAccept={() => {
          wizard.trackStep('close')
          closeDialog()
        }}
        onCancel={closeDialog}
        onModalHide={({ action }) => {
          // The wizard is left only after the dialog has gone, and only if accepting hid it. After
          // a cancel the wizard stays open.
          if (action === ExitModal.ACTIONS.ACCEPT) wizard.onClose()
        }}
      />
      <DatePickerModal
        visible={openDialog === 'date'}
        date={wizard.state.draft.date}
        min={minDate}
        onSavePress={saveDate}
        onClose={closeDate}
      />
      <ExitModal
        color={color}
        visible={wizard.unfinished !== null}
        title="MODALS.UNFINISHED_ENTRY.TITLE"
        message="MODALS.UNFINISHED_ENTRY.MESSAGE"
        btnConfirmText="MODALS.UNFINISHED_ENTRY.START_ANEW"
        btnCancelText="MODALS.UNFINISHED_ENTRY.GO_ON"
        onAccept={() => wizard.decide(false)}
        onCancel={() => wizard.decide(true)}
      />
    </>
  )
}
