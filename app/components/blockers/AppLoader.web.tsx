import { useLayoutEffect } from 'react'
import { localized } from 'app/i18n/localized'
import { hidePageLoader, showPageLoader } from 'app/platform/views/pageLoader'

/** The page has its own loader, which is there before the app: see public/index.html. */
export function AppLoader() {
  useLayoutEffect(() => {
    showPageLoader(localized('spoken.loading'))
    return hidePageLoader
  }, [])
  return null
}
