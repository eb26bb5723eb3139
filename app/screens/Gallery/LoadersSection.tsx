/*
 * Shows the loading indicators, from the small spinner to the loader that covers a screen. Only
 * the first `ScreenLoader` changes: the button at the end switches its error on and off, while the
 * second stays in its sending state.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { Button } from 'app/components/buttons/Button'
import { LoadingIndicator } from 'app/components/buttons/LoadingIndicator'
import { Spinner } from 'app/components/buttons/Spinner'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { Example } from './Example'

/**
 * There is no screen to go back to from here, so the way back does nothing.
 */
const noop = () => {}

export function LoadersSection() {
  // Sets both the error text and the button's label. False gives an empty message and "Fail", true
  // gives "No answer" and "Mend".
  const [hasFailed, setHasFailed] = useState(false)
  return (
    <>
      <Example name="Spinner, LoadingIndicator dark and light" isRow>
        <Spinner />
        <LoadingIndicator />
        <View style={styles.dark}>
          <LoadingIndicator colorVariant="light" />
        </View>
      </Example>
      <Example name="BouncyLoader">
        <View style={styles.small}>
          <BouncyLoader />
        </View>
      </Example>
      <Example name="ScreenLoader: with a way back, and while a request is sent">
        <View style={styles.screen}>
          <Text style={typography.body2}>The content below</Text>
          <ScreenLoader goBack={noop} errorMessage={hasFailed ? 'No answer' : ''} />
        </View>
        <View style={styles.screen}>
          <Text style={typography.body2}>The content below</Text>
          <ScreenLoader goBack={noop} loadingText />
        </View>
        <Button text={hasFailed ? 'Mend' : 'Fail'} onPress={() => setHasFailed(!hasFailed)} />
      </Example>
    </>
  )
}

/**
 * The fixed heights give the loaders an area to fill inside the scrolling gallery, and the dark
 * box makes the light indicator visible.
 */
const styles = StyleSheet.create({
  dark: { padding: 8, backgroundColor: colorTokens.gray900 },
  small: { height: 100 },
  screen: { height: 200, padding: 16, borderWidth: 1, borderColor: colorTokens.gray300 },
})
