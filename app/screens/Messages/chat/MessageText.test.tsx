import { render } from '@testing-library/react'
import { MessageText } from './MessageText'

test('dates at the beginning of their lines stay as they were written', () => {
  const { container } = render(
    <MessageText isMyMessage text={'24. Dezember ab 18 Uhr\n26. Dezember den ganzen Tag'} />,
  )
  expect(container.textContent).toMatch(/^24\. Dezember ab 18 Uhr\s*26\. Dezember den ganzen Tag$/)
})
