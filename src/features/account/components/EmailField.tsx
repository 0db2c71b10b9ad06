/*
 * Presets an account field for e-mail addresses and hands on what is typed without surrounding
 * spaces.
 */
import type { ComponentProps } from 'react'
import { t } from '@/core/texts'
import { AuthField } from './AuthField'

type Props = Omit<ComponentProps<typeof AuthField>, 'onChangeText'> & { onChangeText: (email: string) => void }

/**
 * `rest` comes last, so a caller can replace any preset except the trimming.
 */
export const EmailField = ({ onChangeText, ...rest }: Props) => (
  <AuthField
    // Keyboards add a space after an address that they complete.
    onChangeText={text => onChangeText(text.trim())}
    placeholder={t('AUTH.PLACEHOLDERS.EMAIL')}
    keyboardType="email-address"
    autoComplete="email"
    returnKeyType="next"
    {...rest}
  />
)
