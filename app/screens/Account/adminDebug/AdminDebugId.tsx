/*
 * Draws a labelled id as one large button, so that a tap anywhere on the row, not just on the
 * icon, puts the id on the clipboard.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { CopyLinkIcon } from 'app/icons/namedIcons'
import { copyText } from 'app/platform/device/clipboard'
import { adminStyles } from './adminStyles'

/** An id that a tap copies. */
export const AdminDebugId = ({ title, id }: { title: string; id: string }) => (
  <Pressable
    role="button"
    onPress={async () => {
      // Awaited, so that the toast doesn't claim success if copying throws.
      await copyText(id)
      NotifyUser('Copied', 'success', 700)
    }}
    style={adminStyles.row}
  >
    <View style={styles.texts}>
      <Text style={adminStyles.bold}>{title}</Text>
      <Text style={adminStyles.text}>{id}</Text>
    </View>
    <CopyLinkIcon />
  </Pressable>
)

const styles = StyleSheet.create({ texts: { flex: 1 } })
