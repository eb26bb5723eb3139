import { StackActions } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { Dispatch, Navigate } from 'app/navigation/navigationService'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  isLanguageFetchedSelector,
  preferredLangSelector,
  selectedLanguageSelector,
} from 'app/session/userSelectors'
import { setIsLanguageFetched, setPreferredLangRequest } from './languageSlice'

/** Saves the language that is picked on the screen below. */
export function HeaderRightButton() {
  const dispatch = useDispatch()
  const preferredLang = useAppSelector(preferredLangSelector)
  const selectedLanguage = useAppSelector(selectedLanguageSelector)
  // A change that was saved after the last visit is no reason to leave this one.
  const [hasSaved, setHasSaved] = useState(false)
  const isDone = useAppSelector(isLanguageFetchedSelector) && hasSaved

  useEffect(() => {
    if (isDone) Navigate('LandingScreen')
    return () => void dispatch(setIsLanguageFetched(false))
  }, [isDone, dispatch])

  function save() {
    if (selectedLanguage && selectedLanguage !== preferredLang) {
      setHasSaved(true)
      dispatch(setPreferredLangRequest(selectedLanguage))
    } else {
      Dispatch(StackActions.popToTop())
    }
  }

  return <SaveAddButton onPress={save} />
}
