import { useRoute, type RouteProp } from '@react-navigation/native'
import { Pressable, StyleSheet } from 'react-native'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { localized } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { GoBack } from 'app/navigation/navigationService'
import { WebPage } from 'app/platform/links/webPage'
import type { SurveysParams } from './surveysParams'

/** The form of a survey. It closes once it leads anywhere else, as after it was sent. */
export function TypeFormModal() {
  const { url } = useRoute<RouteProp<SurveysParams, 'TypeFormModal'>>().params
  return (
    <ScreenContainer>
      <WebPage url={url} onLeave={GoBack} style={styles.page} />
      <Pressable
        role="button"
        aria-label={localized('common.actions.close')}
        hitSlop={12}
        onPress={GoBack}
        style={styles.close}
      >
        <CloseIcon />
      </Pressable>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { position: 'absolute', top: 16, right: 16 },
})
