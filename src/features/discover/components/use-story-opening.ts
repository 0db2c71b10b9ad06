import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useRef, useState } from 'react'
import type { AppThunk } from '@/app/store/state'
import { useAppDispatch } from '@/core/store/hooks'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import type { StoryItem } from '../state/records'
import { setOpeningStory } from '../state/stories-slice'
import { loadSlides } from './prepare-story'

/** After this time the story opens with the slides that are loaded. */
const LONGEST_WAIT = 10_000

/**
 * Loads a story before it is opened. Only one can load at a time, and it doesn't open if the person has left the
 * screen.
 */
export function useStoryOpening(story: StoryItem, onReady: () => void) {
  const dispatch = useAppDispatch()
  const navigation = useContext(NavigationContext)
  const [isOpening, setIsOpening] = useState(false)
  const cancel = useRef<() => void>(undefined)
  const finish = useLatestCallback(onReady)

  useEffect(() => {
    const stopListening = navigation?.addListener('blur', () => cancel.current?.())
    return () => {
      stopListening?.()
      cancel.current?.()
    }
  }, [navigation])

  const prepare: AppThunk<Promise<void>> = async (_, getState) => {
    if (getState().stories.isOpeningStory) return
    dispatch(setOpeningStory(true))
    setIsOpening(true)
    let timer: ReturnType<typeof setTimeout>
    const isStaying = await new Promise<boolean>(resolve => {
      cancel.current = () => resolve(false)
      timer = setTimeout(resolve, LONGEST_WAIT, true)
      void loadSlides(story).then(() => resolve(true))
    })
    clearTimeout(timer!)
    cancel.current = undefined
    dispatch(setOpeningStory(false))
    setIsOpening(false)
    if (isStaying) finish()
  }
  return { isOpening, open: () => void dispatch(prepare) }
}
