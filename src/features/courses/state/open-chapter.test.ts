/*
 * Runs `toCourse` for a habit whose module list is missing, first with no request answered and
 * then with two modules, and checks when navigation happens.
 */
import { aHabit, aModule, pagesOf } from '../../../../testing/courses'
import { answerRequests, createTestStore } from '../../../../testing/store'
import { navigationService } from '@/core/navigation/navigation-service'
import { toCourse } from './open-chapter'
import { selectIsLastModule } from './position-selectors'

test('a course whose modules are not loaded yet has no end, and gets them before a chapter opens', async () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue()
  const { dispatch, getState } = createTestStore({ habits: { userHabits: { 7: aHabit(7) } } })
  const isLast = () => selectIsLastModule(getState(), { userHabitId: 7, idModule: 1 })
  expect(isLast()).toBe(false)
  answerRequests({})
  // The module list is requested before navigation, so its failure rejects the promise first.
  await expect(dispatch(toCourse(7, 1, 1))).rejects.toThrow()
  expect(navigate).not.toHaveBeenCalled()

  const modules = [aModule(1, ['default']), aModule(2, ['default'])]
  answerRequests({
    'GET courses/modules': () => ({ 1: { 1: modules } }),
    'GET courses/module': () => pagesOf(modules[0]),
  })
  await dispatch(toCourse(7, 1, 1))
  // Before loading, the count of 0 gave false. Now module 1 has index 0 and the last index is 1.
  expect(isLast()).toBe(false)
  expect(navigate).toHaveBeenCalledWith('CHAPTER', expect.objectContaining({ idModule: 1 }))
})
