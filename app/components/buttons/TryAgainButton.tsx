import type { ComponentProps } from 'react'
import { localized } from 'app/i18n/localized'
import { noteRetry } from 'app/platform/links/newVersion'
import { Button } from './Button'

/** The retry button of an error message. It also helps if a new version of the app has replaced a script. */
export const TryAgainButton = ({ onPress, ...button }: ComponentProps<typeof Button>) => (
  <Button
    {...button}
    text={localized('components.load_failure.try_again')}
    onPress={() => {
      noteRetry()
      return onPress?.()
    }}
  />
)
