/*
 * Holds the input of the support form, checks it and sends it through the store. The phase goes
 * from writing to sending, then to sent, or back to writing after a failure.
 */
import { useState } from 'react'
import { getSupportEmail } from '@/core/remote-config/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { checkEmail } from '@/features/account/state/input-checks'
import { sendZendesk, type RequestCategory } from '@/features/profile/state/send-request'
import { hideNotificationError, showNotificationError } from '@/ui/dialogs/banner'

/**
 * Also serves as the type of the form, so change accepts only these fields with matching values.
 */
const EMPTY = { name: '', mail: '', subject: '', body: '', category: null as RequestCategory | null }

/** The state of the support form. After sending it stays locked until the screen is closed. */
export function useRequestForm() {
  const dispatch = useAppDispatch()
  const supportEmail = useAppSelector(getSupportEmail)
  const [request, setRequest] = useState(EMPTY)
  const [phase, setPhase] = useState<'writing' | 'sending' | 'sent'>('writing')

  const isEmailValid = checkEmail(request.mail)
  const isIncomplete = !request.name || !isEmailValid || !request.subject || !request.body

  // Merges into the latest state, so two changes before a render don't overwrite each other.
  const change =
    <Field extends keyof typeof EMPTY>(field: Field) =>
    (value: (typeof EMPTY)[Field]) =>
      setRequest(current => ({ ...current, [field]: value }))

  // Removes an older error before a new attempt. A rejected dispatch unlocks the form and keeps
  // the input for another try.
  const send = async () => {
    hideNotificationError()
    setPhase('sending')
    try {
      await dispatch(sendZendesk(request))
      setPhase('sent')
    } catch {
      setPhase('writing')
      showNotificationError({
        text: supportEmail ? t('CONTACT_US.NOT_SENT', { email: supportEmail }) : t('SERVER_ERRORS.OTHER'),
      })
    }
  }

  return {
    request,
    change,
    send,
    isIncomplete,
    isEmailWrong: request.mail !== '' && !isEmailValid,
    isLocked: phase !== 'writing',
    isSending: phase === 'sending',
    isSent: phase === 'sent',
  }
}
