/*
 * Counts the requests behind repeated calls to show which results are kept.
 */
import { memoizeAsync } from './memoizeAsync'

test('one request is enough for all callers, unless it fails or finds nothing', async () => {
  const request = jest.fn<Promise<string>, [string]>()
  const find = memoizeAsync(request)
  request.mockRejectedValueOnce(new Error('Offline'))
  // Both calls start before the rejection arrives, so they share it and use up one request.
  const failed = [find('Oakland'), find('Oakland')]
  await expect(failed[0]).rejects.toThrow('Offline')
  await expect(failed[1]).rejects.toThrow('Offline')
  request.mockResolvedValueOnce('')
  expect(await find('Oakland')).toBe('')
  request.mockImplementation(async (name) => `${name}, CA`)
  expect(await Promise.all([find('Oakland'), find('Oakland')])).toEqual([
    'Oakland, CA',
    'Oakland, CA',
  ])
  expect(await find('Oakland')).toBe('Oakland, CA')
  // One failed, one empty and one successful request; the last call for Oakland came from the
  // cache.
  expect(request).toHaveBeenCalledTimes(3)
  expect(await find('Fresno')).toBe('Fresno, CA')
})
