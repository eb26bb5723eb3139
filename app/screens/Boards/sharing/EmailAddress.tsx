/*
 * Draws one entered address as a chip with a button that removes it. The chip doesn't change the
 * list itself: `onRemove` comes from the parent, which holds the entries.
 */
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { localizedWithArgs } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import type { InviteEmailEntry } from './useInviteForm'

/**
 * The reason for a rejection isn't needed here: an address that already belongs to a member has
 * `isValid` false too, and so turns red like a malformed one.
 */
type Props = { email: Pick<InviteEmailEntry, 'value' | 'isValid'>; onRemove: () => void }

/** An address that was entered, red when it can't be invited. */
export function EmailAddress({ email: { value, isValid }, onRemove }: Props) {
  const color = isValid ? colorTokens.gray900 : colorTokens.red800
  return (
    <View style={styles.chip}>
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {value}
      </Text>
      <IconButton
        aria-label={localizedWithArgs('screens.add_collaborators.remove_email', value)}
        hitSlop={10}
        onPress={onRemove}
      >
        <CloseIcon width={19} height={19} color={color} />
      </IconButton>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * `maxWidth` limits the chip to its row and `flexShrink` lets the text give way, so a long address
 * is shortened and the remove button keeps its place.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    minHeight: 32,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray150,
  },
  text: { ...corvantiaTypography.Medium, flexShrink: 1 },
})
