/*
 * Draws the dark button with a map icon that calls `onToggle` when pressed; it keeps no state of
 * its own.
 */
import { ToggleButton } from 'app/components/buttons/ToggleButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import type { IconProperties } from 'app/icons/iconProperties'

/**
 * Defined at module level, so its identity is stable and a re-render doesn't remount the icon.
 */
const MapIcon = ({ color, style }: IconProperties) => (
  <Icon name="Map20" color={color} style={style} />
)

export const SearchMapButton = ({ onToggle }: { onToggle: () => void }) => (
  <ToggleButton
    variant="dark"
    LeftIcon={MapIcon}
    label={localized('component.button_toggle.map')}
    onPress={onToggle}
    testID={resolveTestID(testIDs.components.mapButton)}
  />
)
