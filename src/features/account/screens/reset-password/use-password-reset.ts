import { useEffect, useRef, useState } from 'react'
import { trackEventSignIn } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { showFailure } from '@/core/backend/show-failure'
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

  /** The step under way. None once the person has gone back or closed the screen: then its answer changes nothing. */
  const running = useRef<Promise<() => void>>(undefined)
  useEffect(() => {
    trackEventSignIn(reset_pass.open)
    return () => void (running.current = undefined)
  }, [])

  const address = email.toLowerCase()
  /** Each asks the server and answers how the screen goes on. Fields may have changed since, so it keeps what was sent. */
  const steps = [
    async () => {
      trackEventSignIn(reset_pass.request_code)
      await sendCode({ email: address })
      return () => {
        setEmail(address)
        setCode('')
        setStepIndex(1)
      }
    },
    async () => {
      await verifyCode({ email: address, code })
      trackEventSignIn(reset_pass.confirm_code)
      return () => {
        setCode(code)
        setStepIndex(2)
      }
    },
    async () => {
      await changePassword({ email: address, code, password: newPassword })
      trackEventSignIn(reset_pass.success)
      return navigationService.goBack
    },
  ]

  /** After a failure the step and what was typed stay. */
  const handleNextStep = async () => {
    if (isRunning) return
    hideNotificationError()
    setIsRunning(true)
    const step = (running.current = steps[stepIndex]())
    const goOn = await step.catch(error => void (running.current === step && showFailure(error)))
    if (running.current !== step) return
    setIsRunning(false)
    goOn?.()
  }

  const forgetStep = () => {
    running.current = undefined
    setIsRunning(false)
  }

  const toPreviousStep = () => {
    forgetStep()
    setStepIndex(stepIndex - 1)
  }

  const sendAgain = () => {
    // The new code takes the place of the one that is being checked.
    forgetStep()
    sendCode({ email: address }).catch(showFailure)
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
    toPreviousStep,
  }
}
