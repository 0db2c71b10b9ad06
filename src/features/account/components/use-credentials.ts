import { useState } from 'react'
import { checkEmail, PASSWORD_LENGTH } from '@/features/account/state/input-checks'

/** The address and password typed into a form. */
export function useCredentials() {
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const areValid = checkEmail(email) && password.length >= PASSWORD_LENGTH
  return { email, setEmail, password, setPassword, areValid }
}
