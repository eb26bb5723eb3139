import { IconButton } from 'app/components/buttons/IconButton'
import { localized } from 'app/i18n/localized'
import { PlusIcon } from 'app/icons/namedIcons'
import { useLinking } from 'app/services/links/useLinking'

/** Hosts add spaces on the web site. */
export const AddSpaceButton = () => (
  <IconButton
    role="link"
    aria-label={localized('account_edit_screen.navigation_header.add')}
    onPress={useLinking().openSpacesURL}
  >
    <PlusIcon />
  </IconButton>
)
