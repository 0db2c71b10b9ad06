/*
 * Sends the finished draft to the server and, once that has worked, clears the kept draft, updates
 * the store and leaves the wizard. The sending step chooses between creating, updating and adding
 * a second entry, and its failures end as false so that the person can try again. Two refs outlive
 * the renders: whether the person has given up, and which texts were already sent.
 */
import { useRef } from 'react'
import { isGone } from '@/core/backend/remote-error'
import { navigationService } from '@/core/navigation/navigation-service'
import type { ReflectionRouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { habitReflected } from '@/features/journal/state/announcements'
import { REFLECTION_CATEGORIES, REFLECTION_TYPES, WIZARD_ROUTES } from '@/features/journal/state/constants'
import { transformReflectionForSend } from '@/features/journal/state/drafts'
import { wasChangedElsewhere } from '@/features/journal/state/other-device'
import type { Diary, DiaryPayload } from '@/features/journal/state/records'
import { addReflectionToUser, updateReflection } from '@/features/journal/state/saving'
import { addSpheres } from '@/features/journal/state/slice'
import type { WizardState } from '@/features/journal/state/wizard'
import { hideNotificationError, showNotification, showNotificationError } from '@/ui/dialogs/banner'
import { trackSaveEvents } from './step-events'

type Options = {
  params: ReflectionRouteParams
  route: { key: string; name: string }
  type: string
  state: WizardState
  diaries: Partial<Record<number, Diary>>
  onSaved: () => void
}

/** Saves the entry and opens the routes in `finishedRoutes`. If saving fails, the wizard stays open. */
export function useSaving({ params, route, type, state, diaries, onSaved }: Options) {
  const { isEdit = false, from, finishedRoutes = [] } = params
  const { draft } = state
  const dispatch = useAppDispatch()
  const isGivenUp = useRef(false)
  const sentTexts = useRef<string[][]>([])

  /** Saves the text as a new entry, because the old one was changed or deleted on another device. */
  async function addBeside({ id: _id, ...entry }: DiaryPayload, reason: string) {
    // The id has been taken out, so this creates a second entry and leaves the stored one as it
    // is.
    const isSaved = await dispatch(addReflectionToUser(entry))
    if (isSaved) showNotification(t(reason))
    return isSaved
  }

  async function send(body: DiaryPayload): Promise<unknown> {
    const { id } = body
    if (!isEdit || id === undefined) return dispatch(addReflectionToUser(body))
    const { title, answers = [] } = params.data ?? {}
    // A failed attempt may still have reached the server, so its texts count as known in the next
    // one. On a second try the list holds three items: the original texts and both sent versions.
    sentTexts.current.push([body.reflection_name, body.general_answer, body.diary_answer])
    const known = [[title, ...answers], ...sentTexts.current]
    // Must come before the update, which would otherwise overwrite the text from the other device.
    if (await dispatch(wasChangedElsewhere({ category: REFLECTION_CATEGORIES.DIARY, id }, known))) {
      return addBeside(body, 'REFLECTION.SETTINGS.KEPT_BOTH')
    }
    return dispatch(updateReflection({ ...body, id })).catch(error => {
      // Other errors go on to save, which turns them into false.
      if (!isGone(error)) throw error
      return addBeside(body, 'REFLECTION.SETTINGS.KEPT_AS_NEW')
    })
  }

  /** Resolves to whether the entry was saved. */
  async function save() {
    hideNotificationError()
    const body = transformReflectionForSend(draft, diaries, isEdit)
    const isSaved = await send(body).catch(() => false)
    if (!isSaved) {
      // Giving up doesn't cancel the request. It only silences this message and skips the
      // navigation below.
      if (!isGivenUp.current) showNotificationError({ text: t('REFLECTION.SETTINGS.NOT_SAVED') })
      return false
    }
    // Runs before the navigation, so that the draft isn't written again when the wizard unmounts.
    onSaved()
    // Spheres without a title are left out, so only custom ones are added.
    const titles = draft.spheres.flatMap(sphere => (sphere.title === undefined ? [] : [sphere.title]))
    if (titles.length) dispatch(addSpheres(titles))
    const { user_habit_id } = draft
    if (type === REFLECTION_TYPES.HABIT && !isEdit && user_habit_id) {
      dispatch(habitReflected.announce({ userHabitId: user_habit_id }))
    }
    const isDayWizard = route.name === ROUTES.REFLECTION_SETTINGS_DAY
    trackSaveEvents({ draft, isEdit, isDayWizard, isFromToday: from === ROUTES.TODAY })
    if (!isGivenUp.current && (await navigationService.waitUntilOnTop(route.key))) {
      const params = {
        result: { type, route: route.name, finished: true, isEdit, data: body },
        // An entry about the day must not take the habit away from the chapter that it was written from.
        ...(user_habit_id && { userHabitId: user_habit_id }),
      }
      // Each finished route receives the same params object.
      navigationService.modifyStack(
        WIZARD_ROUTES,
        finishedRoutes.map(name => ({ name, params })),
      )
    }
    return true
  }
  return {
    save,
    giveUp() {
      isGivenUp.current = true
    },
  }
}
