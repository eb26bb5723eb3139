import { StackActions } from '@react-navigation/native'
import { useEffect } from 'react'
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
  const isLanguageFetched = useAppSelector(isLanguageFetchedSelector)

  useEffect(() => {
    if (isLanguageFetched) Navigate('LandingScreen')
    return () => void dispatch(setIsLanguageFetched(false))
  }, [isLanguageFetched, dispatch])

  function save() {
    if (selectedLanguage && selectedLanguage !== preferredLang) {
      dispatch(setPreferredLangRequest(selectedLanguage))
    } else {
      Dispatch(StackActions.popToTop())
    }
  }

  return <SaveAddButton onPress={save} />
}
