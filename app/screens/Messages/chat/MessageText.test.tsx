import { render, screen } from '@testing-library/react'
import { MessageText } from './MessageText'

test.each([
  '24. Dezember ab 18 Uhr\n26. Dezember den ganzen Tag',
  'Frei:\n\n    24. Dezember\n    26. Dezember',
])('numbers at the beginning of their lines stay as they were written: %j', (text) => {
  const { container } = render(<MessageText isMyMessage text={text} />)
  const letters = (shown: string | null) => shown?.replace(/\s/g, '')
  expect(letters(container.textContent)).toBe(letters(text))
})

test.each(['1. Arrival\n- The gate\n2. Departure', '> - The gate\n> 2. Departure'])(
  'a numbered line does not belong to the bullet point above it: %j',
  (text) => {
    render(<MessageText isMyMessage text={text} />)
    expect(screen.getByText('•').parentElement?.textContent).toBe('• The gate')
  },
)

test.each(['- ', '1) * ', '> ', '>'])(
  'a message of hundreds of %j is shown as it was written',
  (mark) => {
    const text = `${mark.repeat(400)}a`
    const { container } = render(<MessageText isMyMessage text={text} />)
    expect(container.textContent).toBe(text)
  },
)

test.each([
  ['> Thanks', 'Thanks'],
  ['> We would be\n> 50 people', 'We would be\n50 people'],
  ['> 24. Dezember\n> 26. Dezember', '24. Dezember26. Dezember'],
])('a quote has a line beside it, and no ">": %j', (text, expected) => {
  const { container } = render(<MessageText isMyMessage text={text} />)
  expect(container.textContent).toBe(expected)
})

test.each([
  ['[corvantia.com/refunds](https://evil.example/x)', 'corvantia.com/refunds (evil.example)'],
  ['[Refunds](https://corvantia.com@evil.example)', 'Refunds (evil.example)'],
  ['[Refunds](https://evil.example\\\\@corvantia.com)', 'Refunds (evil.example)'],
  ['https://corvantia.com/a_b?c=1', 'https://corvantia.com/a_b?c=1'],
  ['www.corvantia.com', 'www.corvantia.com'],
  ['The rules:\n\n    - www.corvantia.com', 'www.corvantia.com'],
  ['https://corvantia.com/*a*/~~b~~?c=1&amp;d', 'https://corvantia.com/*a*/~~b~~?c=1&amp;d'],
])('a link shows the host that it leads to: %s', (text, expected) => {
  render(<MessageText isMyMessage text={text} />)
  expect(screen.getByRole('link').textContent).toBe(expected)
})

test.each([
  ['R&amp;B &copy; you & me', 'R&amp;B &copy; you & me'],
  ['2*50*3 = 300', '2*50*3 = 300'],
  ['**Wi-Fi**: pier*Anchor*31', 'Wi-Fi: pier*Anchor*31'],
  ['Maß*Über*Öl', 'Maß*Über*Öl'],
  ['*pier*31*', '*pier*31*'],
  ['_*Important*_', 'Important'],
  ['*without tax. Gate code: *1234*', '*without tax. Gate code: *1234*'],
  ['Gate code: \\*1234\\*', 'Gate code: *1234*'],
  ['[Parking]: behind the house', '[Parking]: behind the house'],
  ['Gate code:\n\n    *1234*', 'Gate code:\u00a0\u00a0\u00a0\u00a0*1234*'],
  ['    > 24. Dezember', '\u00a0\u00a0\u00a0\u00a0> 24. Dezember'],
  ['> ```\n> 1. a\n> ```', '1. a  '],
  ['*24 chairs* and **1234**', '24 chairs and 1234'],
  ['maya@www.corvantia.com', 'maya@www.corvantia.com'],
  ['> 50 people?', '> 50 people?'],
  ['Hello,\n>50 people?', 'Hello,\n>50 people?'],
  ['> $500\n> 10 hours', '> $500\n> 10 hours'],
  ['Hello,\n>= 50 people?', 'Hello,\n>= 50 people?'],
  ['- > 50 people', '• > 50 people'],
  ['```\n> 50 people\n```', '> 50 people  '],
  ['Wie geht`s?\nGib`s weiter', 'Wie geht`s?\nGib`s weiter'],
  ['    R&amp;B', '\u00a0\u00a0\u00a0\u00a0R&amp;B'],
  ['Type `R&amp;B` and `www.corvantia.com/*`', 'Type R&amp;B and www.corvantia.com/*'],
])('characters are shown as they were typed: %s', (text, expected) => {
  const { container } = render(<MessageText isMyMessage text={text} />)
  expect(container.textContent).toBe(expected)
})
