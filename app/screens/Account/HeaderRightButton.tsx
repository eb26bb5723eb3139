import { StackActions } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Dispatch, Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { openFormsInterrupted } from 'app/services/forms/formsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { isLanguageFetchedSelector, selectedLanguageSelector } from 'app/session/userSelectors'
import { setIsLanguageFetched, setPreferredLangRequest } from './languageSlice'

/**
 * The save button of the language screen. It goes to the home screen, which also closes the account's form; the
 * unsaved changes there are kept.
 */
export function HeaderRightButton() {
  const dispatch = useDispatch()
  const preferredLang = useUserLocale()
  const selectedLanguage = useAppSelector(selectedLanguageSelector)
  // Ignores a save that was started on an earlier visit and ends only now.
  const [hasSaved, setHasSaved] = useState(false)
  const isDone = useAppSelector(isLanguageFetchedSelector) && hasSaved

  useRunWhileFocused(() => {
    if (!isDone) return
    dispatch(openFormsInterrupted())
    Navigate('LandingScreen')
  }, [isDone])
  useEffect(() => () => void dispatch(setIsLanguageFetched(false)), [dispatch])

  function save() {
    if (selectedLanguage && selectedLanguage !== preferredLang) {
      setHasSaved(true)
      dispatch(setPreferredLangRequest(selectedLanguage))
    } else {
      dispatch(openFormsInterrupted())
      Dispatch(StackActions.popToTop())
    }
  }

  return <SaveAddButton onPress={save} />
}
