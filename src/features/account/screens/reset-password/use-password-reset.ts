import { useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { trackEventSignIn } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { RemoteError } from '@/core/backend/remote-error'
import { showFailure } from '@/core/backend/show-failure'
import { navigationService } from '@/core/navigation/navigation-service'
import { changePassword, sendCode, verifyCode } from '@/features/account/state/requests'
import { hideNotificationError } from '@/ui/dialogs/banner'

const { reset_pass } = AE.SIGN_IN

const CODES = { WRONG: 15, NONE_VALID: 16, VOID: 17 }

/** The three steps of a password reset: address, code, new password. The server must accept each before the next. */
export function usePasswordReset() {
  const { key } = useRoute()
  const [stepIndex, setStepIndex] = useState(0)
  const [email, setEmail] = useState('')
  const [code, setCode] = useState('')
  const [newPassword, setNewPassword] = useState('')
  const [availableSendAgain, setAvailableSendAgain] = useState(false)
  const [isRunning, setIsRunning] = useState(false)

  /** The pending request. Cleared when the person goes back or closes the screen, so that its response is ignored. */
  const pending = useRef<Promise<() => void>>(undefined)
  useEffect(() => {
    trackEventSignIn(reset_pass.open)
    return () => void (pending.current = undefined)
  }, [])

  const address = email.toLowerCase()
  /**
   * Each sends its request and resolves to the function that opens the next step. The fields may have changed
   * meanwhile, so that function sets them to what was sent.
   */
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
      // A tapped reminder may have opened another screen meanwhile.
      await navigationService.waitUntilOnTop(key)
      return navigationService.goBack
    },
  ]

  const handleFailure = (error: unknown) => {
    showFailure(error)
    const reason = error instanceof RemoteError && error.code
    // After it was verified, a code is only wrong if another one has been sent since.
    const isReplaced = reason === CODES.WRONG && stepIndex === 2
    if (!isReplaced && reason !== CODES.NONE_VALID && reason !== CODES.VOID) return
    setCode('')
    setStepIndex(1)
    setAvailableSendAgain(true)
  }

  const handleNextStep = async () => {
    if (isRunning) return
    hideNotificationError()
    setIsRunning(true)
    const step = (pending.current = steps[stepIndex]())
    const openNextStep = await step.catch(error => void (pending.current === step && handleFailure(error)))
    if (pending.current !== step) return
    setIsRunning(false)
    openNextStep?.()
  }

  const ignorePendingRequest = () => {
    pending.current = undefined
    setIsRunning(false)
  }

  const toPreviousStep = () => {
    ignorePendingRequest()
    setStepIndex(stepIndex - 1)
  }

  const sendAgain = () => {
    // The new code invalidates the one that is being verified.
    ignorePendingRequest()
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
