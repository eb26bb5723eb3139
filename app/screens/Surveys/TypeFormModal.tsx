import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { WebPage } from 'app/platform/links/webPage'
import type { SurveysParams } from './surveysParams'

/** The form of a survey. It closes once it leads anywhere else, as after it was sent. */
export function TypeFormModal() {
  const { url } = useRoute<RouteProp<SurveysParams, 'TypeFormModal'>>().params
  const { goBack, isFocused } = useNavigation()
  // The page tells several times that it leads elsewhere. Only this screen may close for that.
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
