import { StyleSheet, Text, View } from 'react-native'
import { reportFailure } from 'app/analytics/reportFailure'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized, textsUnder } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { copyText } from 'app/platform/device/clipboard'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

const text = textsUnder('screens.message_chat.stream.message_actions')

type RowProps = { icon: string; title: string; onPress: () => void }

const Row = ({ icon, title, onPress }: RowProps) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    onPress={onPress}
    style={styles.row}
  >
    <Icon name={icon} />
    <Text style={typography.body3}>{title}</Text>
  </TouchableOpacity>
)

type Props = {
  message: string
  /** Users can't report their own messages. */
  isSender: boolean
  report: () => void
  /** Only for a message that could not be sent. */
  discard?: () => void
}

/** The menu of a message. */
export function MessageActionsSheet({ message, isSender, report, discard }: Props) {
  async function copy() {
    try {
      await copyText(message)
      NotifyUser(text('copy.toast'), 'success', 3000, 'slide-in', 'top')
    } catch (error) {
      reportFailure('copyMessage', error)
    }
    closeGenericSheet()
  }
  return (
    <View>
      <Row icon="Copy24" title={text('copy')} onPress={() => void copy()} />
      {!isSender && (
        <Row icon="Flag24" title={text('report')} onPress={() => closeGenericSheet(report)} />
      )}
      {discard && (
        <Row
          icon="Trash24"
          title={localized('common.actions.alerts.delete')}
          onPress={() => closeGenericSheet(discard)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
})
