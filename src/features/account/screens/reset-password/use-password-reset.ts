import { useEffect, useRef, useState } from 'react'
import { trackEventSignIn } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import { changePassword, sendCode, verifyCode } from '@/features/account/state/requests'
import { hideNotificationError } from '@/ui/dialogs/banner'

const { reset_pass } = AE.SIGN_IN

/** The three steps to a new password: address, code, password. Each goes on only when the server agrees. */
export function usePasswordReset() {
  const [stepIndex, setStepIndex] = useState(0)
  const [email, setEmail] = useState('')
  const [code, setCode] = useState('')
  const [newPassword, setNewPassword] = useState('')
  const [availableSendAgain, setAvailableSendAgain] = useState(false)
  const [isRunning, setIsRunning] = useState(false)

  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    trackEventSignIn(reset_pass.open)
    return () => {
      isOpen.current = false
    }
  }, [])

  const address = email.toLowerCase()
  const steps = [
    async () => {
      trackEventSignIn(reset_pass.request_code)
      await sendCode({ email: address })
      setStepIndex(1)
    },
    async () => {
      await verifyCode({ email: address, code })
      setStepIndex(2)
      trackEventSignIn(reset_pass.confirm_code)
    },
    async () => {
      await changePassword({ email: address, code, password: newPassword })
      trackEventSignIn(reset_pass.success)
      // Whoever has closed the screen meanwhile must not lose the one below it too.
      if (isOpen.current) navigationService.goBack()
    },
  ]

  /** A refusal is shown by whoever sends the request; the step and what was typed stay. */
  const handleNextStep = async () => {
    if (isRunning) return
    hideNotificationError()
    setIsRunning(true)
    await steps[stepIndex]().catch(() => undefined)
    setIsRunning(false)
  }

  const sendAgain = () => {
    sendCode({ email: address }).catch(() => undefined)
    setAvailableSendAgain(false)
    setCode('')
  }

  return {
    stepIndex,
    email,
    code,
    newPassword,
    availableSendAgain,
    isRunning,
    setEmail,
    setCode,
    setNewPassword,
    allowSendAgain: () => setAvailableSendAgain(true),
    sendAgain,
    handleNextStep,
    toPreviousStep: () => setStepIndex(stepIndex - 1),
  }
}
