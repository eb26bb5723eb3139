import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { selectHaveAddonCategoriesFailed } from 'app/session/envSelectors'
import { getEnvAddons } from 'app/session/envSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** Refetches the categories when there are none: they are loaded with the profile, but that may have failed. */
export function CategoriesLoadFailure() {
  const dispatch = useDispatch()
  const preferredLocale = useUserLocale()
  const haveFailed = useAppSelector(selectHaveAddonCategoriesFailed)
  const load = () => void dispatch(getEnvAddons({ preferredLocale }))
  const loadNow = useEffectEvent(load)
  useEffect(() => loadNow(), [])
  return haveFailed && <LoadFailure onRetry={load} />
}
