/*
 * Lets people change or remove their name. The text field keeps the typed text itself, and saving
 * reads it through a ref, trims it and compares it with the name in the store. A changed name is
 * sent and then tracked, after which the screen is left for the one given in the route; a failure
 * keeps the person here to try again.
 */
import { useIsFocused } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import { useRef, useState } from 'react'
import { trackEventProfile } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { showFailure } from '@/core/backend/show-failure'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { updateProfileName } from '@/features/account/state/profile'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { DoneButton } from '@/ui/buttons/DoneButton'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { COLORS } from '@/ui/theme/colors'
import { TextContainer, type TextContainerHandle } from '@/ui/inputs/TextContainer'

type Props = StackScreenProps<Pick<RouteParams, 'EDIT_NAME'>>

export function EditNameScreen({ route }: Props) {
  const dispatch = useAppDispatch()
  // A missing name becomes an empty string, so that leaving the field empty counts as no change.
  const name = useAppSelector(selectUserNameWithoutDefault) ?? ''

  const field = useRef<TextContainerHandle>(null)
  const [isSaving, setIsSaving] = useState(false)

  const save = async () => {
    // An empty field removes the name; the submission would hold the placeholder instead.
    const value = field.current?.getInputValue().trim() ?? ''
    // Just a failure sets this back, since a success leads away from the screen.
    setIsSaving(true)
    try {
      // For a stored name "Ann", typing " Ann " gives "Ann" after trimming: no request is sent,
      // but the screen is still left.
      if (value !== name) await dispatch(updateProfileName(value))
    } catch (error) {
      showFailure(error)
      setIsSaving(false)
      // The field must be told that it may submit again. Returning here also skips the success
      // event and the navigation.
      return field.current?.allowSubmission()
    }
    // `name` is still the value from the render in which this function was made, so the comparison
    // holds even after the store has taken the new name.
    if (value !== name) trackEventProfile(AE.PROFILE.name_edit.success, { char_num: value.length })
    // The person may have gone back already, and on to another screen.
    if (await navigationService.waitUntilOnTop(route.key)) navigationService.navigate(route.params.from)
  }

  return (
    <ScreenFrame title={t('EDIT_NAME.TITLE')} right={isSaving && <DoubleBounceLoader color={COLORS.COCOA} />}>
      <TextContainer
        ref={field}
        accessibilityLabel={t('EDIT_NAME.TITLE')}
        value={name}
        placeholder={t('ADD_NAME.YOUR_NAME')}
        maxLength={TEXT_LIMITS.USER_NAME}
        numCharToVisibleNextBtn={0}
        ButtonType={DoneButton}
        isFocused={useIsFocused()}
        onNext={save}
      />
    </ScreenFrame>
  )
}
