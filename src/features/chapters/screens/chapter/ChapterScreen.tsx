/*
 * Keeps the chapter's player and its route in step. New parameters come down to Chapter, and moves
 * reported through onMoved go back into the route.
 */
import { useNavigation, useRoute, type NavigationProp, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import type { RouteParams } from '@/core/navigation/route-params'
import type { ChapterParams } from '@/features/courses/state/open-chapter'
import { Chapter } from './Chapter'

type Position = Pick<ChapterParams, 'userHabitId' | 'idModule' | 'numberChapter'>

const isSame = (a: Position, b: Position) =>
  a.userHabitId === b.userHabitId && a.idModule === b.idModule && a.numberChapter === b.numberChapter

/**
 * The player stores its position in the route parameters. If another chapter is opened meanwhile, for example by a
 * reminder, the player is remounted.
 */
export function ChapterScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'CHAPTER'>>()
  const navigation = useNavigation<NavigationProp<RouteParams, 'CHAPTER'>>()
  const [state, setState] = useState({ run: 0, params, position: params as Position })
  // Setting state while rendering makes React start over at once, so Chapter isn't rendered with
  // an outdated key.
  if (params !== state.params) {
    // After a move to chapter 2, setParams brings chapter 2 back here. It equals the stored
    // position, so the run and the mounted player stay.
    const run = isSame(params, state.position) ? state.run : state.run + 1
    setState({ run, params, position: params })
  }

  // Returning the same state for an unchanged position avoids another render.
  const onMoved = useCallback(
    (at: Omit<Position, 'userHabitId'>) =>
      setState(last =>
        isSame(last.position, { ...last.position, ...at }) ? last : { ...last, position: { ...last.position, ...at } },
      ),
    [],
  )
  const { idModule, numberChapter } = state.position
  useEffect(() => navigation.setParams({ idModule, numberChapter }), [navigation, idModule, numberChapter])

  return <Chapter key={state.run} params={state.params} onMoved={onMoved} />
}
