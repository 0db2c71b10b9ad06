/*
 * Keeps the place of the viewer in one position object and derives the shown story and slide from
 * it. Moves between slides stay here, while a move past the first or last slide goes through the
 * moves ref. A move past the first or last story closes the viewer by navigating back to the route
 * it came from. Analytics and watched marks are sent along the way, before the position changes or
 * the screen is left.
 */
import { useEffect, useRef, useState } from 'react'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import type { StoryRouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { addReadIdAction } from '../../state/feed'
import { setFullWatchedStory, setWatchedStoriesId } from '../../state/stories'
import { createStoryEvents } from './story-events'
import { useStories } from './use-stories'
import type { StoryMoves } from './use-story-moves'

const { open, close, success } = AE.CONTENT

/** The state of the viewer: the shown story and slide, and their watched marks. */
export function useStoryViewer(params: StoryRouteParams) {
  const { item, fromRoute, place, scrollToItem } = params
  const dispatch = useAppDispatch()
  const moves = useRef<StoryMoves>(null)
  const [events] = useState(() => createStoryEvents(params))
  const stories = useStories(params)
  const indexOf = () => stories.findIndex(({ id, type }) => id === item.id && type === item.type)
  // Carries the item it was made for, so that a new item in the route params is noticed while
  // rendering and resets index and slide together.
  const [position, setPosition] = useState(() => ({ item, index: indexOf(), slide: 0 }))
  const [pause, setPause] = useState(false)
  // Keeps a second back press from reporting and navigating again until resume() clears it.
  const isClosing = useRef(false)
  // The screen was opened for another story while it was already open.
  if (position.item !== item) setPosition({ item, index: indexOf(), slide: 0 })
  const { index, slide } = position
  const story = stories[index]
  const isLastSlide = slide === story.files.length - 1

  // Reports only the story the screen was opened with. Later ones are reported by showStory, as
  // item doesn't change then.
  useEffect(() => {
    events.openSlide(item, 1)
    // The habit id is compared with undefined, so an id of 0 still counts.
    const { insight_id, user_link_habit_id: userHabitId } = item
    if (insight_id && userHabitId !== undefined) dispatch(addReadIdAction({ userHabitId, id: insight_id }))
  }, [dispatch, events, item])

  // Does nothing unless the last slide is shown: with 3 files, slide must be 2.
  const handleFullWatchedStory = useLatestCallback(() => {
    if (!isLastSlide) return
    dispatch(setFullWatchedStory(story.id))
    events.content(success, story)
  })

  const handleBackPress = useLatestCallback(() => {
    if (isClosing.current) return
    isClosing.current = true
    setPause(true)
    handleFullWatchedStory()
    dispatch(setWatchedStoriesId(story.id))
    events.content(close, story)
    // Slides count from 0 in the state and from 1 in the events, so slide 0 is reported as 1.
    events.closeSlide(story, slide + 1)
    // The screen below scrolls its list to the last shown story.
    navigationService.navigate<string>(fromRoute, {
      from: ROUTES.INSIGHT_STORY,
      story: { ...params, item: story },
    })
  })

  const showSlide = (next: number) => {
    setPosition({ item, index, slide: next })
    events.openSlide(story, next + 1)
  }
  const showStory = (next: number) => {
    // Here story is still the one being left, and it is marked before the position moves on.
    dispatch(setWatchedStoriesId(story.id))
    scrollToItem?.(story.id, story.type, place)
    events.content(open, stories[next])
    events.openSlide(stories[next], 1)
    setPosition({ item, index: next, slide: 0 })
    setPause(false)
  }

  const handleNextStory = useLatestCallback(() => {
    // Returns early because handleBackPress reports the fully watched story itself, and it would
    // otherwise be counted twice.
    if (!stories[index + 1]) return handleBackPress()
    handleFullWatchedStory()
    showStory(index + 1)
  })
  const handlePrevStory = useLatestCallback(() => (stories[index - 1] ? showStory(index - 1) : handleBackPress()))

  const handleNextFile = () => {
    if (slide >= story.files.length - 1) return moves.current?.next()
    showSlide(slide + 1)
    // With 3 files, going on from slide 1 shows slide 2, the last one, and offers the action for
    // slide number 3.
    if (slide + 1 === story.files.length - 1) events.offerAction(story, slide + 2)
  }
  const handlePrevFile = () => {
    if (slide > 0) showSlide(slide - 1)
    else moves.current?.prev()
  }

  return {
    moves,
    events,
    stories,
    index,
    slide,
    story,
    pause,
    setPause,
    /** Called when the screen is focused again. */
    resume() {
      isClosing.current = false
      setPause(false)
    },
    handleFullWatchedStory,
    handleBackPress,
    handleNextStory,
    handlePrevStory,
    handleNextFile,
    handlePrevFile,
  }
}

export type StoryViewer = ReturnType<typeof useStoryViewer>
