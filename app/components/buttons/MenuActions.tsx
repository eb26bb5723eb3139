import { TouchableOpacity } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ThreeDotsIcon } from 'app/icons/namedIcons'
import { opacityTokens } from 'app/theme/opacityTokens'

/** The three dots that open a menu. */
export const MenuActions = ({ onActionPress }: { onActionPress: () => void }) => (
  <TouchableOpacity
    role="button"
    aria-label={localized('components.menu_actions.label')}
    activeOpacity={opacityTokens.active}
    hitSlop={10}
    onPress={onActionPress}
    testID={resolveTestID(testIDs.components.menuAction.threeDotsButton)}
  >
    <ThreeDotsIcon />
  </TouchableOpacity>
)
