/*
 * Draws one row of the template list, with the name and preview as one pressable area and an edit
 * button beside it. It holds no state of its own about the template; the parent decides what
 * choosing and editing do. The two touchables are siblings and not nested, so a tap on the edit
 * button doesn't also choose the template.
 */
import { StyleSheet, Text, View } from 'react-native'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'
import type { MessageTemplate } from './messageTemplatesApi'

/**
 * `onChoose` may return a promise, hence `unknown`: the list passes an async function, which goes
 * through `usePressLock`. `onEdit` just navigates and is attached as it is.
 */
type Props = { template: MessageTemplate; onChoose: () => unknown; onEdit: () => void }

/** A template. A tap puts its text into the message; the button beside it edits it. */
export function MessageTemplatePreview({ template, onChoose, onEdit }: Props) {
  // Used twice: as the visible text and, joined with the name, as the accessible label. If it
  // reads "Edit" and the template is called "Check-in", the label is "Edit: Check-in", which tells
  // the buttons of different rows apart.
  const edit = localized('host_calendar.availability_modal.edit')
  return (
    <View style={styles.row}>
      <TouchableOpacity
        role="button"
        activeOpacity={opacityTokens.active}
        onPress={usePressLock(onChoose)}
        style={styles.texts}
      >
        <Text numberOfLines={1} style={typography.body2M}>
          {template.name}
        </Text>
        <Text numberOfLines={2} style={styles.preview}>
          {template.preview}
        </Text>
      </TouchableOpacity>
      <TouchableOpacity
        role="button"
        aria-label={`${edit}: ${template.name}`}
        activeOpacity={opacityTokens.active}
        hitSlop={12}
        onPress={onEdit}
      >
        <Text style={styles.edit}>{edit}</Text>
      </TouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray200,
  },
  texts: { flex: 1, gap: 4, paddingVertical: 16 },
  preview: { ...typography.body1Long, color: colorTokens.gray600 },
  edit: { ...typography.body2M, textDecorationLine: 'underline' },
})
