/*
 * Lets a person enter a name or skip the question. A submitted name goes through the guest account
 * to the profile, and the flow moves on only after both have succeeded. A failure is shown and the
 * field is opened for another try, while skipping sends nothing and moves on with a flag.
 */
import { useRef } from 'react'
import { Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { showFailure } from '@/core/backend/show-failure'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { openGuestAccount } from '@/features/account/state/guest-account'
import { updateProfileName } from '@/features/account/state/profile'
import { NextButtonComponent } from '@/ui/buttons/NextButtonComponent'
import { SkipButton } from '@/ui/buttons/SkipButton'
import { hideNotificationError } from '@/ui/dialogs/banner'
import { TextContainer, type TextContainerHandle, type TextSubmission } from '@/ui/inputs/TextContainer'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { dh, dw } from '@/ui/theme/dimensions'
import type { StepProps } from './step-props'
import { useFading } from './use-fading'

/**
 * Three characters are enough, so "Max" can be sent.
 */
const MIN_LENGTH = 3

/** Asks for the person's name. */
export function AddNameScreen({ onNext }: StepProps) {
  const dispatch = useAppDispatch()
  const field = useRef<TextContainerHandle>(null)
  const fading = useFading(true, 300, Easing.ease)

  const save = async ({ value }: TextSubmission) => {
    hideNotificationError()
    try {
      // The account comes first: if opening it fails, the catch block takes over and no name is
      // sent.
      await dispatch(openGuestAccount())
      await dispatch(updateProfileName(value))
      // Skip stays usable while the requests run, so this call can come after the flow has already
      // moved on.
      onNext()
    } catch (error) {
      showFailure(error)
    }
    // Offline, the next step doesn't open, even if the name was just saved.
    field.current?.allowSubmission()
  }
  return (
    <ScreenFrame header={null}>
      <TextContainer
        ref={field}
        title={t('ADD_NAME.TITLE')}
        titleStyle={styles.title}
        placeholder={t('ADD_NAME.YOUR_NAME')}
        maxLength={TEXT_LIMITS.USER_NAME}
        numCharToVisibleNextBtn={MIN_LENGTH}
        ButtonType={AddNameButtonComponent}
        isFocused
        onNext={save}
      />
      <SkipButton animValue={fading} onPress={() => onNext({ isSkip: true })} />
    </ScreenFrame>
  )
}

type ButtonProps = { disabled?: boolean; style?: StyleProp<ViewStyle>; onPress: () => void }

/**
 * Handed over as a component type, so it has to stay outside the screen: created during render, it
 * would be a new type each time and React would remount the button.
 */
function AddNameButtonComponent({ disabled, onPress }: ButtonProps) {
  return (
    <View style={styles.panel}>
      <NextButtonComponent disabled={disabled} onPress={onPress} />
    </View>
  )
}

const styles = StyleSheet.create({
  title: { marginTop: dh(62) },
  panel: { width: '100%', paddingBottom: dw(30) },
})
