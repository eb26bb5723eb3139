import { StyleSheet, Text, View } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { useDisintermediationAnalytics } from './useDisintermediationAnalytics'

const ids = testIDs.screens.messageChatStream.disintermediationBottomSheet

const text = textsUnder('screens.message_chat.stream.disintermediation_modal')

/** Explains why a message with an e-mail address is not sent. */
export function DisintermediationBottomSheet({ bookingId }: { bookingId: string }) {
  const { openSupportPortalLink } = useLinking()
  const { TrackEmailDisintermediationSupportLinkTap } = useDisintermediationAnalytics(bookingId)

  function openSupport() {
    TrackEmailDisintermediationSupportLinkTap()
    void openSupportPortalLink()
  }

  return (
    <View style={styles.sheet}>
      <CloseButton onPress={() => closeGenericSheet()} style={styles.close} />
      <Text role="heading" aria-level={2} style={styles.title} testID={resolveTestID(ids.title)}>
        {text('title')}
      </Text>
      <Text style={typography.body2Long} testID={resolveTestID(ids.bodyText)}>
        {text('body')}
      </Text>
      <View style={styles.support}>
        <Text style={typography.body2} testID={resolveTestID(ids.supportText)}>
          {text('need_help')}
        </Text>
        <Text
          role="link"
          style={styles.link}
          onPress={openSupport}
          testID={resolveTestID(ids.supportLink)}
        >
          {text('contact_support')}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 24, paddingTop: 16, paddingBottom: 32 },
  close: { alignSelf: 'flex-end' },
  title: typography.headline3M,
  support: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  link: { ...typography.body2MLink, color: colorTokens.gray900 },
})
