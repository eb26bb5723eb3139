import { View } from 'react-native'
import { ActionButton } from 'app/components/buttons/ActionButton'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { PencilIcon, PreviewIcon, UserIcon } from 'app/icons/namedIcons'

const ids = testIDs.screens.messageChat.components.actionsSheet

type Props = {
  /** The other party's first name. */
  firstName: string
  showListingByID: () => void
  onPressViewBooking: () => void
  viewProfileTapped: () => void
}

/** The menu of a conversation. */
export const ActionsSheet = ({
  firstName,
  showListingByID,
  onPressViewBooking,
  viewProfileTapped,
}: Props) => (
  <View>
    <ActionButton
      Icon={PreviewIcon}
      title={localized('messages_chat.header.right_button_title')}
      testID={ids.viewListingButton}
      onPress={() => closeGenericSheet(showListingByID)}
    />
    <ActionButton
      Icon={PencilIcon}
      title={localized('event_details.button.manage_booking')}
      testID={ids.manageBookingButton}
      onPress={() => closeGenericSheet(onPressViewBooking)}
    />
    <ActionButton
      Icon={UserIcon}
      title={localizedWithArgs('event_details.button.view_profile', firstName)}
      testID={ids.viewProfileButton}
      onPress={() => closeGenericSheet(viewProfileTapped)}
    />
  </View>
)
