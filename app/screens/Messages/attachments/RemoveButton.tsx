import { StyleSheet } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { localizedWithArgs } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'

type Props = { name?: string; onPress: () => void; testID?: string | null }

/** Removes a file from the message that is being written. */
export const RemoveButton = ({ name = '', onPress, testID }: Props) => (
  <IconButton
    aria-label={localizedWithArgs('spoken.remove', name)}
    hitSlop={10}
    onPress={onPress}
    style={styles.button}
    testID={testID ?? undefined}
  >
    <CloseIcon width={16} height={16} />
  </IconButton>
)

const styles = StyleSheet.create({
  button: {
    width: 24,
    height: 24,
    // Above the loader and the retry button: a file can be removed at any time.
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colorTokens.gray200,
  },
})
