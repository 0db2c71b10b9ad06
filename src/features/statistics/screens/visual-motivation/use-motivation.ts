/*
 * Holds the step, the text and the saving of the motivation screen. goOn and goBack move through
 * the steps, and going back to the preview sends changes to the server without waiting. The last
 * step saves to the photos if wanted, then on the server, and leaves only after the server has
 * accepted. Two refs remember what was saved last and whether the photo is already on the phone,
 * so nothing is sent or added twice.
 */
import { useRef, useState } from 'react'
import type { View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import type { VisualMotivationParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { useClosingWithHabit } from '@/features/habits/components/use-closing-with-habit'
import { updateVisualMotivation } from '@/features/habits/state/editing'
import { getUserHabit, getVisualMotivationPics } from '@/features/habits/state/getters'
import { captureView } from '@/platform/capture/capture'
import { savePhoto } from '@/platform/photos/photos'
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import { showNotification, showNotificationError } from '@/ui/dialogs/banner'
import { useBackButton } from '@/ui/screens/use-back-button'
import { useIsHere } from '@/ui/screens/use-is-here'
import { createEvents } from './events'
import { STEPS, stepAfter, stepBefore, type Step } from './steps'

/** The state of the screen: choosing the picture, writing the text, and saving. */
export function useMotivation(params: VisualMotivationParams) {
  const { userHabitId, selectedPicId, finishRoute, startStep = STEPS.CHOOSE_PHOTO } = params
  const dispatch = useAppDispatch()
  const habit = useAppSelector(state => getUserHabit(state, { userHabitId }))
  useClosingWithHabit(habit)
  // If the id is unknown, the first picture is taken: 99 among the pictures 1 and 2 gives 1. With
  // an empty list this is undefined, and there is no address to show.
  const chosen = useAppSelector(state => {
    const pictures = getVisualMotivationPics(state)
    return pictures.find(({ id }) => id === selectedPicId) ?? pictures[0]
  })
  // defaultText counts only for the first render, so later params don't overwrite what the person
  // typed.
  const [text, setText] = useState(params.defaultText ?? '')
  const [step, setStep] = useState<Step>(startStep)
  const [isPermissionAsked, setIsPermissionAsked] = useState(false)
  const saved = useRef({ selectedPicId, text })
  const picture = useRef<View>(null)
  /** If saving on the server needs a second try, the picture isn't added to the photos again. */
  const isOnPhone = useRef(false)
  const { isLong, run } = useOneAtATime()
  const isHere = useIsHere()
  const events = createEvents(params, habit)

  const goTo = (next: Step) => {
    if (next === STEPS.EDIT_TEXT) events.textOpened()
    // The picture or the text may change in another step, so the result has to be added to the
    // photos anew.
    isOnPhone.current = false
    setStep(next)
  }
  const goOn = () => {
    if (step === STEPS.SHOW_HINT) events.hintRead()
    goTo(stepAfter(step))
  }
  const goBack = () => {
    const before = stepBefore(step, startStep)
    // Runs before the step changes. If the start step is reached there is no step before, and the
    // screen closes without saving.
    if (before === STEPS.PREVIEW) keepChanges()
    if (before) goTo(before)
    else navigationService.goBack()
  }
  useBackButton(goBack)

  /** The preview shows the picture and the text as if they were saved. A blank text is not accepted. */
  function keepChanges() {
    // If "Breathe" was saved and the field holds only spaces, "Breathe" returns, and nothing is
    // sent unless the picture has changed too.
    const shownText = text.trim() ? text : saved.current.text
    setText(shownText)
    // The text is passed along, because setText takes effect only with the next render and save
    // would otherwise see the old one.
    if (selectedPicId !== saved.current.selectedPicId || shownText !== saved.current.text) void save(shownText)
  }

  async function save(shownText: string) {
    if (userHabitId === undefined) return false
    // Sends the picture that is shown, which differs from the selected id if that one is unknown.
    const pictureId = chosen?.id ?? selectedPicId ?? null
    const isSaved = await dispatch(updateVisualMotivation(userHabitId, pictureId, shownText))
    // Keeps the selected id and not pictureId, because keepChanges compares with the params; an
    // unknown 99 would otherwise look like a change on each return. After a failure the old values
    // stay, so the next return to the preview tries again.
    if (isSaved) saved.current = { selectedPicId, text: shownText }
    else showNotificationError({ text: t('HABIT_ERRORS.NOT_SAVED') })
    return isSaved
  }

  /** Returns a result to the previous screen only after the server has saved the picture and the text. */
  async function finish() {
    if (!(await save(text))) return
    if (!isOnPhone.current) events.finishedWithoutPhone()
    setTimeout(() => {
      // Asked right before navigating, because the person may have left while the server was
      // answering.
      if (!isHere()) return
      const result = { route: ROUTES.VISUAL_MOTIVATION, finished: true }
      if (finishRoute) navigationService.navigate<string>(finishRoute, { result })
      else navigationService.goBack()
    }, 16)
  }

  async function saveToPhone() {
    try {
      const answer = await savePhoto(await captureView(picture))
      // A refusal opens the explanation and returns false, so saveAndFinish stops and the person
      // stays at this step.
      if (answer === 'refused') setIsPermissionAsked(true)
      else events.savedToPhone()
      return answer === 'saved'
    } catch {
      showNotificationError({ text: t('VISUAL_MOTIVATION.NOT_SAVED') })
      return false
    }
  }

  return {
    step,
    text,
    setText,
    picture,
    isLong,
    goOn,
    goBack,
    events,
    address: chosen?.file,
    isPermissionAsked,
    closePermission: () => setIsPermissionAsked(false),
    skipPhone: () => run(finish),
    saveAndFinish: () =>
      run(async () => {
        // If the photo was added in an earlier try, ||= doesn't call saveToPhone again, and only
        // the server is asked.
        isOnPhone.current ||= await saveToPhone()
        if (isOnPhone.current) await finish()
      }),
    save: () => run(async () => (await saveToPhone()) && showNotification(t('VISUAL_MOTIVATION.SAVED'))),
  }
}
