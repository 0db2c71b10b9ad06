/*
 * Checks that a file which isn't valid JSON is deleted and loaded anew by the next call. The
 * mocked delete drops the first queued file, so the second read gets the good one.
 */
import { act, renderHook } from '@testing-library/react'
import type { CoursePage } from '@/features/courses/state/page-records'
import { useAnimationFiles } from './use-animation-files'

const mockFiles: string[] = []
jest.mock('@/core/files/cache-manager', () => ({
  ...jest.requireActual('@/core/files/cache-manager'),
  cacheUrlAndReadFile: async () => ({ file: mockFiles[0] }),
  deleteUrl: async () => mockFiles.shift(),
}))

it('loads an animation again after a damaged file', async () => {
  mockFiles.push('<html>Please log in</html>', '{"layers":[]}')
  const pages = [[{ id: 1, type: 'animation', content: { url: 'light.json' } } as CoursePage]]
  const { result } = renderHook(() => useAnimationFiles(pages))
  // Lets the load started on mounting fail and its delete finish before the result is read.
  await act(async () => {})
  expect(result.current.files).toEqual({})
  await act(async () => result.current.loadAnimations())
  expect(result.current.files).toEqual({ 'light.json': { layers: [] } })
})
