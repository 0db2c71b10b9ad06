import { useEffect, useState } from 'react'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import { onBack } from '@/platform/app-life/back'
import { useIsScreenFocused } from '@/ui/hooks/use-is-screen-focused'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { Player } from './use-player'

type ExitAction = 'back' | 'close'

/** The back and close actions, with a confirmation if there are unsaved changes. */
export function useWaysOut(player: Player, { isFirstSessionSetup }: ChapterParams) {
  const { place, played, page, keyPage, isLoader, events, isChanging, isWaiting } = player
  const [editedPage, setEditedPage] = useState('')
  const [asked, setAsked] = useState<ExitAction | null>(null)

  const completionPage = played.completionPages[place.chapterIndex]
  // After the completion there is no way back, because it would repeat the completed page.
  const isPastCompletion = [completionPage, completionPage + 1].includes(place.pageIndex)
  const canShowBack = isLoader ? !isFirstSessionSetup : place.pageIndex > 0 && !isPastCompletion
  const canShowClose = !isFirstSessionSetup
  // Closing is disabled during a page change, unless that takes long. A transition page fades in for seconds.
  const canClose = !isChanging || isWaiting || page.type === 'transition'

  const leave = (way: ExitAction) => {
    if (way === 'back' && !isLoader) return void player.goBack()
    if (way === 'back') events.trackBack()
    else events.trackClose()
    player.close()
  }
  const ask = useLatestCallback((way: ExitAction) => {
    const isForm = page.type === 'form_single' || page.type === 'form_multiple'
    // No confirmation during a page change: a new form has no changes yet, and a left one is being saved.
    if (isForm && !isChanging && (way === 'close' || editedPage === keyPage)) setAsked(way)
    else leave(way)
  })

  const isFocused = useIsScreenFocused()
  useEffect(() => {
    if (!isFocused) return
    return onBack(() => {
      if (canShowClose) ask('close')
      else if (canShowBack) ask('back')
      return true
    })
  }, [isFocused, canShowClose, canShowBack, ask])

  return {
    canClose,
    canShowBack,
    canShowClose,
    goBack: () => ask('back'),
    close: () => ask('close'),
    setIsEdited: (isEdited: boolean) => setEditedPage(isEdited ? keyPage : ''),
    isAsking: asked !== null,
    stay: () => setAsked(null),
    leaveAnyway() {
      if (asked) leave(asked)
      setAsked(null)
    },
  }
}
