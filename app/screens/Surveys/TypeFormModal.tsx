import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { WebPage } from 'app/platform/links/webPage'
import type { SurveysParams } from './surveysParams'

/** The web page with a survey's form. Closes when the page navigates away, as it does after a submit. */
export function TypeFormModal() {
  const { url } = useRoute<RouteProp<SurveysParams, 'TypeFormModal'>>().params
  const { goBack, isFocused } = useNavigation()
  // The page may call this several times, but only this screen may close.
  const leave = () => {
    if (isFocused()) goBack()
  }
  return (
    <ScreenContainer>
      <WebPage url={url} onLeave={leave} style={styles.page} />
      <CloseButton onPress={leave} style={styles.close} />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { position: 'absolute', top: 16, right: 16 },
})
