/*
 * Fills the generic sheet with a badge, a heading, the booking steps and a closing button. The
 * sheet itself is opened elsewhere; this content only closes it, from either of two buttons. Its
 * root is a fragment, so the blocks are laid out by the sheet's container and spaced by their own
 * margins.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { FullServiceEduModalItems } from './FullServiceEduModalItems'
import { NewBadge } from './NewBadge'

/**
 * Prefix of the header, subcopy and button texts; the steps look theirs up under the same prefix.
 */
const KEY = 'search_screen.results.full_service_filter_applied.modal'

/**
 * The wrapper keeps the press event from being passed to `closeGenericSheet` as an argument.
 */
const close = () => closeGenericSheet()

/** Explains how venues that include food and drink are booked. */
export const FullServiceEduModal = () => (
  <>
    <View style={styles.top}>
      <NewBadge />
      <CloseButton onPress={close} color={colorTokens.gray700} />
    </View>
    <View style={styles.heading}>
      <Text role="heading" aria-level={1} style={typography.headline3M}>
        {localized(`${KEY}.header`)}
      </Text>
      <Text style={styles.subCopy}>{localized(`${KEY}.subcopy`)}</Text>
    </View>
    <View style={styles.steps}>
      <FullServiceEduModalItems />
    </View>
    <View style={styles.bottom}>
      <Button text={localized(`${KEY}.button`)} onPress={close} />
    </View>
  </>
)

const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 10 },
  heading: { paddingRight: 16 },
  subCopy: { ...typography.body2, color: colorTokens.purple900, marginBottom: 24 },
  steps: { marginTop: 16, marginBottom: 32 },
  bottom: { flexDirection: 'row', marginTop: 16 },
})
