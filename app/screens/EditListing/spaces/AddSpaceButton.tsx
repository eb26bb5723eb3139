import { TouchableOpacity } from 'react-native'
import { localized } from 'app/i18n/localized'
import { PlusIcon } from 'app/icons/namedIcons'
import { useLinking } from 'app/services/links/useLinking'
import { opacityTokens } from 'app/theme/opacityTokens'

/** Hosts add spaces on the web site. */
export const AddSpaceButton = () => (
  <TouchableOpacity
    role="link"
    aria-label={localized('account_edit_screen.navigation_header.add')}
    activeOpacity={opacityTokens.active}
    hitSlop={12}
    onPress={useLinking().openSpacesURL}
  >
    <PlusIcon />
  </TouchableOpacity>
)
