/*
 * Lists the languages the server has activated and marks the chosen one, or the current one as
 * long as nothing was chosen. A press only puts the choice into the store, where the header's save
 * button picks it up. Leaving the screen clears it.
 */
import { useEffect, useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { localizedValue } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { envActiveLocalesSelector } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectedLanguageSelector } from 'app/session/userSelectors'
import { LanguageItem } from './LanguageItem'
import { sortLanguageOptions } from './languageOptions'
import { setSelectedLanguage } from './languageSlice'

/**
 * Defined outside the component so that its identity is stable; an inline one would be a new
 * component type on each render and remount the dividers.
 */
const LanguageDivider = () => <Divider style={styles.divider} />

/** Lets the user pick the app's language. The header's button saves it. */
export function LanguageSelect() {
  const dispatch = useDispatch()
  const activeLocales = useAppSelector(envActiveLocalesSelector)
  const preferredLang = useUserLocale()
  const selectedLanguage = useAppSelector(selectedLanguageSelector)
  // Read once: a refetch of the server's settings must not change the open list.
  const [codes] = useState(() => sortLanguageOptions(Object.keys(activeLocales ?? {})))
  // Titles are looked up on each render, while the codes stay fixed. A locale without a title in
  // the translations is left out, since its row would be blank.
  const languages = codes
    .map((code) => ({ code, title: localizedValue('languages.supported', code) }))
    .filter(({ title }) => title)

  // The effect does nothing but its cleanup: a choice that was not saved must not appear as chosen
  // at the next visit.
  useEffect(() => () => void dispatch(setSelectedLanguage(null)), [dispatch])

  return (
    <ScreenContainer edges={['right', 'left', 'bottom']}>
      <FlatList
        role="radiogroup"
        data={languages}
        keyExtractor={(_language, index) => String(index)}
        extraData={selectedLanguage ?? preferredLang}
        ItemSeparatorComponent={LanguageDivider}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <LanguageItem
            item={item}
            activeLanguage={selectedLanguage ?? preferredLang}
            onLanguageSelect={(code) => dispatch(setSelectedLanguage(code))}
          />
        )}
      />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 8 },
  divider: { marginBottom: 0 },
})
