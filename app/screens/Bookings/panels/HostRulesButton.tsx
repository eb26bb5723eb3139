/*
 * Shows a panel that acts as one large button and leaves the reaction to a press to its parent.
 */
import { StyleSheet, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon, HostRulesIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'
import { ImageLabel } from './ImageLabel'
import { Panel } from './Panel'

/**
 * The label of the whole button repeats the visible text, so a screen reader announces one control
 * instead of its parts.
 */
export const HostRulesButton = ({ selectedRulesScreen }: { selectedRulesScreen: () => void }) => (
  <TouchableOpacity
    role="button"
    aria-label={localized('booking_details.host_rules_button')}
    activeOpacity={opacityTokens.active}
    onPress={selectedRulesScreen}
  >
    <Panel>
      <View style={styles.row}>
        <ImageLabel
          image={<HostRulesIcon />}
          label={localized('booking_details.host_rules_button')}
          containerStyle={styles.label}
        />
        <ForwardArrowIcon width={15} height={15} />
      </View>
    </Panel>
  </TouchableOpacity>
)

/**
 * The label takes the free width, which pushes the arrow to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
})
