import { useEffect, useState } from 'react'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import { onBack } from '@/platform/app-life/back'
import { useIsSeen } from '@/ui/animations/use-is-seen'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import type { Player } from './use-player'

type Way = 'back' | 'close'

/** Back and close, with a question before what was typed is lost. */
export function useWaysOut(player: Player, { isFirstSessionSetup }: ChapterParams) {
  const { place, played, page, keyPage, isLoader, events, isChanging, isWaiting } = player
  const [editedPage, setEditedPage] = useState('')
  const [asked, setAsked] = useState<Way | null>(null)

  const completionPage = played.completionPages[place.chapterIndex]
  // What was completed stays so, and the way back would lead through it once more.
  const isPastCompletion = [completionPage, completionPage + 1].includes(place.pageIndex)
  const canShowBack = isLoader ? !isFirstSessionSetup : place.pageIndex > 0 && !isPastCompletion
  const canShowClose = !isFirstSessionSetup
  // A page change takes a moment. Nobody has to wait for one that takes longer.
  const canClose = !isChanging || isWaiting

  const leave = (way: Way) => {
    if (way === 'back' && !isLoader) return void player.goBack()
    if (way === 'back') events.trackBack()
    else events.trackClose()
    player.close()
  }
  const ask = useLatestCallback((way: Way) => {
    const isForm = page.type === 'form_single' || page.type === 'form_multiple'
    // While a form comes there is nothing to lose, and while it goes it is being saved.
    if (isForm && !isChanging && (way === 'close' || editedPage === keyPage)) setAsked(way)
    else leave(way)
  })

  const isSeen = useIsSeen()
  useEffect(() => {
    if (!isSeen) return
    return onBack(() => {
      if (canShowClose) ask('close')
      else if (canShowBack) ask('back')
      return true
    })
  }, [isSeen, canShowClose, canShowBack, ask])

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
