import { act, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { BottomSheetContextProvider } from 'app/components/sheets/BottomSheetContextProvider'
import { Sheet } from 'app/components/sheets/Sheet'
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { FilterInput } from './FilterInput'
import { Input, type InputProps } from './Input'
import { NumberInput, RATE_DECIMALS } from './NumberInput'
import { TextArea } from './TextArea'

const onChange = jest.fn()
beforeEach(() => onChange.mockClear())

function OwnedInput({ value: initial, ...props }: InputProps) {
  const [value, setValue] = useState(initial)
  const change = (text: string) => {
    onChange(text)
    setValue(text)
  }
  return <Input {...props} value={value} onChange={change} testID="field" />
}

const field = () => screen.getByTestId<HTMLInputElement>('field')
const counter = () => screen.queryByTestId('remainingLettersLbl')
const type = (value: string) => fireEvent.change(field(), { target: { value } })

test.each([
  ['counts down', { lettersLimit: 24 }, '', '24'],
  ['at the limit', { lettersLimit: 3 }, 'abc', '0'],
  ['beyond the limit', { lettersLimit: 3 }, 'abcde', '-2'],
  ['an emoji counts twice', { lettersLimit: 3 }, '🎈', '1'],
  ['hidden while many remain', { lettersLimit: 24, remainingShowLimit: 10 }, 'a'.repeat(13), null],
  ['shown when few remain', { lettersLimit: 24, remainingShowLimit: 10 }, 'a'.repeat(14), '10'],
  ['none without a limit', {}, 'abc', null],
])('counter: %s', (_case, limits, value, text) => {
  render(<OwnedInput {...limits} value={value} />)
  expect(counter()?.textContent ?? null).toBe(text)
})

test('ignores a change after which the text is too long', () => {
  render(<OwnedInput lettersLimit={3} value="abcde" />)
  type('abcd')
  expect(field().value).toBe('abcde')
  type('abc')
  type('abcd')
  expect(field().value).toBe('abc')
  expect(onChange.mock.calls).toEqual([['abc']])
})

test('with canShorten, an initial text that is too long can be shortened step by step', () => {
  render(<OwnedInput lettersLimit={3} canShorten value="abcde" />)
  for (const text of ['abcdef', 'abcd', 'abc', 'abcd']) type(text)
  expect(onChange.mock.calls).toEqual([['abcd'], ['abc']])
})

test('the first key replaces the selected text, however soon it is pressed', async () => {
  render(<OwnedInput selectTextOnFocus value="120" />)
  act(() => field().focus())
  fireEvent.keyDown(field(), { key: '7' })
  const { selectionStart, selectionEnd } = field()
  expect([selectionStart, selectionEnd]).toEqual([0, 3])
  type('7')
  field().setSelectionRange(1, 1)
  await new Promise((resolve) => setTimeout(resolve))
  expect(field().selectionStart).toBe(1)
})

test('session replays mask the text, unless the field allows it', () => {
  const isMasked = () => field().closest('[data-replay-mask]') !== null
  const { unmount } = render(<OwnedInput secureTextEntry />)
  expect(isMasked()).toBe(true)
  unmount()
  render(<OwnedInput disableSentryMask />)
  expect(isMasked()).toBe(false)
})

test('an error wins over read-only in an input, and read-only over an error in a text area', () => {
  render(<Input editable={false} hasError errorMessage="No" value="a" testID="field" />)
  render(<TextArea editable={false} hasError errorMessage="No" value="a" />)
  const border = (element: Element | null) => element && getComputedStyle(element).borderTopColor
  const row = screen.getByTestId('inputCnt').firstElementChild
  expect(border(row)).not.toBe(border(screen.getByTestId('textAreaTxt')))
  expect(screen.getAllByText('No')).toHaveLength(2)
})

test('a read-only field can be pressed, and onEndEditing gets the final text', () => {
  const onPressIn = jest.fn()
  const onEndEditing = jest.fn()
  render(<Input editable={false} onPressIn={onPressIn} value="Today" testID="field" />)
  fireEvent.click(field())
  expect(onPressIn).toHaveBeenCalledTimes(1)

  render(
    <TextArea
      value="Ten people"
      onEndEditing={({ nativeEvent }) => onEndEditing(nativeEvent.text)}
    />,
  )
  const area = screen.getByTestId('textAreaTxt')
  fireEvent.focus(area)
  fireEvent.blur(area)
  expect(onEndEditing.mock.calls).toEqual([['Ten people']])
})

test('a field in a sheet gains and loses the focus', () => {
  const onBlur = jest.fn()
  render(
    <SafeAreaProvider>
      <BottomSheetContextProvider>
        <Sheet index={0} snapPoints={[300]}>
          <OwnedInput bottomSheetInput onBlur={onBlur} />
        </Sheet>
      </BottomSheetContextProvider>
    </SafeAreaProvider>,
  )
  fireEvent.focus(field())
  fireEvent.blur(field())
  expect(onBlur).toHaveBeenCalledTimes(1)
})

function Amount() {
  const [amount, setAmount] = useState(2415)
  const change = (text: string) => {
    const typed = Number(text.replace(/[,+]/g, ''))
    if (!Number.isNaN(typed)) setAmount(typed)
  }
  const value = `${amount.toLocaleString('en-US')}+`
  return <FilterInput value={value} onChangeText={change} testID="field" />
}

test('the cursor stays at its digit when the thousands separators change', () => {
  render(<Amount />)
  const typeAt = (text: string, inputType = 'insertText') => {
    const [before, after] = text.split('|')
    const target = { value: before + after, selectionStart: before.length }
    fireEvent.input(field(), { target: { ...target, selectionEnd: before.length }, inputType })
    const { value, selectionStart } = field()
    return `${value.slice(0, selectionStart!)}|${value.slice(selectionStart!)}`
  }
  expect(typeAt('2,41|15+')).toBe('24,1|15+')
  expect(typeAt('24,11|15+')).toBe('241,1|15+')
  expect(typeAt('241,1x|15+')).toBe('241,1|15+')
  expect(typeAt('241|15+')).toBe('24,1|15+')
  expect(typeAt('24,11|5+')).toBe('24,11|5+')
  expect(typeAt('24,1157|+')).toBe('241,157|+')
  // The Delete key passes a separator.
  expect(typeAt('241|157+', 'deleteContentForward')).toBe('241,|157+')
})

function Quantity({ decimals }: { decimals?: number }) {
  const [value, setValue] = useState<number | ''>('')
  const change = (number: number | '') => {
    onChange(number)
    setValue(number)
  }
  return <NumberInput value={value} onChange={change} decimals={decimals} testID="field" />
}

test.each([
  // A price, with the decimal separator that the keyboard has.
  ['en-US', undefined, '112.50', 112.5, 'decimal'],
  ['en-US', undefined, '1,250.50', 1250.5, 'decimal'],
  ['de-DE', undefined, '112.50', 112.5, 'decimal'],
  ['de-DE', undefined, '1.250', 1250, 'decimal'],
  // A rate has no thousands.
  ['en-US', RATE_DECIMALS, '8,875', 8.875, 'decimal'],
  ['es-ES', RATE_DECIMALS, '8.875', 8.875, 'decimal'],
  ['en-US', 0, '25', 25, 'numeric'],
])('in %s with %s decimals, typing %s gives %s', (locale, decimals, text, number, keyboard) => {
  saveAppLocale(locale)
  render(<Quantity decimals={decimals} />)
  for (const key of text) type(field().value + key)
  expect([field().value, onChange.mock.lastCall, field().inputMode]).toEqual([
    text,
    [number],
    keyboard,
  ])
  saveAppLocale('en-US')
})

test.each([
  ['20-25', 0, '20-'],
  ['20 - 25', 0, '20-'],
  ['20/25', 0, '20/'],
  ['100–150', undefined, '100–'],
  ['$20-$25', undefined, '20-'],
  ['50.-/60', undefined, '50.-/'],
])('typing the range %s keeps its first number', (text, decimals, shown) => {
  render(<Quantity decimals={decimals} />)
  for (const key of text) type(field().value + key)
  expect([field().value, onChange.mock.lastCall]).toEqual([shown, [parseInt(shown)]])
})
