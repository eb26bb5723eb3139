/*
 * Shows who the host is and a text area for a message to them. The text lives in a form whose key
 * is made from the listing id, not in component state. It isn't handed to the parent either: the
 * footer of HostRulesScreen selects the message from the store by the same id.
 */
import { StyleSheet, Text, View } from 'react-native'
import { TextArea } from 'app/components/fields/TextArea'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedWithArgs } from 'app/i18n/localized'
import {
  getHostMessageKey,
  type HostMessageValues,
} from 'app/records/bookingInProgress/messageForms'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { DravelHostBadge } from 'app/screens/NewBooking/eventDetails/DravelHostBadge'
import { useForm } from 'app/services/forms/useForm'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/**
 * Used for the requested image and for the round box that clips it, so both change together.
 */
const AVATAR_SIZE = 40

type Props = { listingId: string; listing: ListingDetails }

/** The guest's message to the host, which is required for a booking. */
export function HostMessage({ listingId, listing }: Props) {
  const empty: HostMessageValues = { message: '' }
  // There is no submit call here; the text area just updates the values on each change. message is
  // the form's single field, so { message } is the complete set of values.
  const { values, updateValues } = useForm(getHostMessageKey(listingId), empty, {
    isKeptUnsaved: true,
    onSubmitError: null,
  })
  // The first name is used twice, as the visible name and as the argument of the placeholder's
  // translation.
  const { ownerAvatarId, ownerFirstName, is_dravel_host } = listing
  return (
    <View style={styles.block}>
      <View style={styles.host}>
        <View style={styles.avatar}>
          <CloudinaryImage imageId={ownerAvatarId} width={AVATAR_SIZE} height={AVATAR_SIZE} />
        </View>
        <Text style={typography.headline1M}>{ownerFirstName}</Text>
        {is_dravel_host && <DravelHostBadge pill />}
      </View>
      <TextArea
        value={values.message}
        onChange={(message) => updateValues({ message })}
        placeholder={localizedWithArgs(
          'components.host_message.text_area.placeholder',
          ownerFirstName,
        )}
        testID={testIDs.screens.bookingDetails.messageYourHostInput}
        style={styles.field}
      />
    </View>
  )
}

/**
 * overflow: 'hidden' is what makes the avatar round: without it the square 40 by 40 image would
 * cover the rounded corners of its box.
 */
const styles = StyleSheet.create({
  block: { gap: 16 },
  host: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    overflow: 'hidden',
    borderRadius: radiusTokens.roundedCircular,
  },
  field: { minHeight: 112, borderRadius: radiusTokens.rounded4 },
})
