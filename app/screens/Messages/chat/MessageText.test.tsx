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

test('a numbered line does not belong to the bullet point above it', () => {
  render(<MessageText isMyMessage text={'1. Arrival\n- The gate\n2. Departure'} />)
  expect(screen.getByText('•').parentElement?.textContent).toBe('• The gate')
})
