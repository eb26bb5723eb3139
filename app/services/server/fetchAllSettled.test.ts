/*
 * Checks both rounds of `fetchAllSettled` with a `read` whose failures are scripted for each key.
 */
import { AxiosError, type AxiosResponse } from 'axios'
import { clearReports, reports } from 'app/platform/reports/reports'
import { fetchAllSettled } from './fetchAllSettled'

const fail = (status: number) =>
  new AxiosError(`${status}`, '', undefined, undefined, { status } as AxiosResponse)

test('one record that fails to load hides none of the others', async () => {
  clearReports()
  // Each call of `read` takes one error off its key's queue, and an empty queue means success. So
  // `late` loads at the second try, while `lost` fails at both; `gone` and `lost` give one report
  // each.
  const failures: Record<string, AxiosError[]> = {
    gone: [fail(404), fail(404)],
    late: [fail(503)],
    lost: [fail(503), fail(503)],
  }
  const read = async (key: string) => {
    const failure = failures[key]?.shift()
    if (failure) throw failure
    return key.toUpperCase()
  }
  const outcomes = await fetchAllSettled('here', ['a', 'gone', 'late', 'lost', 'b'], read)
  expect(outcomes.map(({ key, value }) => [key, value])).toEqual([
    ['a', 'A'],
    ['late', 'LATE'],
    ['b', 'B'],
  ])
  expect(reports.analytics.map(({ properties }) => properties?.location)).toEqual(['here', 'here'])
  expect(await fetchAllSettled('here', ['x'], () => Promise.reject(fail(404)))).toEqual([])
})

test('an unreachable server is an error, not an empty list', async () => {
  const read = jest.fn(() => Promise.reject(fail(503)))
  await expect(fetchAllSettled('here', [1, 2, 3], read)).rejects.toThrow('503')
  // Three calls for three keys: if no key gets an answer in the first round, there is no second.
  expect(read).toHaveBeenCalledTimes(3)
  expect(await fetchAllSettled('here', [], read)).toEqual([])
})
