import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ThreeDotsIcon } from 'app/icons/namedIcons'
import { IconButton } from './IconButton'

/** The three dots that open a menu. */
export const MenuActions = ({ onActionPress }: { onActionPress: () => void }) => (
  <IconButton
    aria-label={localized('components.menu_actions.label')}
    hitSlop={10}
    onPress={onActionPress}
    testID={resolveTestID(testIDs.components.menuAction.threeDotsButton)}
  >
    <ThreeDotsIcon />
  </IconButton>
)
