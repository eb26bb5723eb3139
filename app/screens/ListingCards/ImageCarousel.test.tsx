/*
 * Checks ImageCarousel by its count label, its onChangeImage calls and the analytics it reports.
 * Each test renders it with a new store, presses the arrows and lets fake time pass. The reports
 * are shared between tests, so they are cleared before each one.
 */
import { NavigationContainer } from '@react-navigation/native'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react'
import type { ComponentProps } from 'react'
import { Provider } from 'react-redux'
import { clearReports, reports } from 'app/platform/reports/reports'
import { reducers } from 'app/store/reducers'
import { ImageCarousel } from './ImageCarousel'

/**
 * One photo for each character: 'abca' gives four, the last with the same id as the first.
 */
const photos = (ids: string) => [...ids].map((externalId) => ({ externalId }))

function renderCarousel(ids: string, more: Partial<ComponentProps<typeof ImageCarousel>> = {}) {
  const store = configureStore({ reducer: combineReducers(reducers) })
  const element = (shown: string, changed = more) => (
    <Provider store={store}>
      <NavigationContainer>
        <ImageCarousel
          images={photos(shown)}
          item={{ images: photos(shown) }}
          pagingEnabled
          hasArrows
          countPhotos
          {...changed}
        />
      </NavigationContainer>
    </Provider>
  )
  const { container, rerender } = render(element(ids))
  // The arrows have no label, so they are taken as the first two hidden elements, left before
  // right. Another hidden element ahead of them would break this.
  const [left, right] = container.querySelectorAll('[aria-hidden=true]')
  const press = (arrow: Element) => {
    fireEvent.click(arrow)
    act(() => void jest.advanceTimersByTime(100))
  }
  const count = () => screen.getByText(/ \/ /).textContent
  // Rerenders the same carousel instead of mounting a new one, so its current page survives unless
  // the carousel itself resets it.
  const change = (shown: string, changed = more) => rerender(element(shown, changed))
  return { left, right, press, count, change }
}

const viewed = () => reports.analytics.filter(({ name }) => name === 'carousel viewed')

beforeEach(() => {
  jest.useFakeTimers()
  clearReports()
})
afterEach(() => jest.useRealTimers())

// Left from the first page leads to the third and last one, c. The total stays 4 because the label
// counts the item's images, duplicates included.
test('the arrows wrap around, and a duplicate photo has only one page', () => {
  const { left, right, press, count } = renderCarousel('abca')
  press(left)
  expect(count()).toBe('3 / 4')
  press(right)
  expect(count()).toBe('1 / 4')
  expect(viewed()).toHaveLength(1)
})

test('a carousel counts as viewed once its third photo is rendered, wherever it starts', () => {
  const { left, press } = renderCarousel('abcdef', { coverImageIndex: 4 })
  expect(viewed()).toHaveLength(0)
  press(left)
  expect(viewed()).toHaveLength(1)
})

// The label counts from 1 and onChangeImage from 0, so '2 / 3' goes with a call with 1. In 'abb'
// the cover at index 2 is the second b, which shares the page of the first.
test.each([
  ['no photos', '', 0, '1 / 0'],
  ['a cover behind the last photo', 'ab', 7, '1 / 2'],
  ['a cover that repeats an earlier photo', 'abb', 2, '2 / 3'],
])('a carousel with %s works', (_, ids, coverImageIndex, expected) => {
  const onChangeImage = jest.fn()
  const { left, right, press, count } = renderCarousel(ids, { coverImageIndex, onChangeImage })
  expect(count()).toBe(expected)
  expect(onChangeImage).toHaveBeenCalledWith(parseInt(expected, 10) - 1)
  press(right)
  press(left)
  expect(count()).toBe(expected)
})

// The repeated 'abc' arrives in new arrays with equal ids, which must not move the user back to
// the cover.
test('another listing in the same carousel starts at its cover, the same one only if that changes', () => {
  const { right, press, count, change } = renderCarousel('abc')
  press(right)
  change('abc')
  expect(count()).toBe('2 / 3')
  change('abc', { coverImageIndex: 2 })
  expect(count()).toBe('3 / 3')
  change('xyz')
  expect(count()).toBe('1 / 3')
})
