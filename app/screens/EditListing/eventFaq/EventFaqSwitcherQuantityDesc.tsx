/*
 * Shows an item as a switch and, while it is on, fields for its quantity and description. Typing
 * updates the form's values, and the end of editing sends them. Switching off doesn't remove the
 * answer but marks it as deleted, so code that reads an item has to check that mark as well as its
 * presence.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { Input } from 'app/components/fields/Input'
import { TextArea } from 'app/components/fields/TextArea'
import { Divider } from 'app/components/layout/Divider'
import { Switcher } from 'app/components/selection/Switcher'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { parseCount } from 'app/i18n/plainNumber'
import { TooltipIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import type { EventFaqOption } from 'app/records/listings/eventFaq/eventFaqOptions'
import type { EventFaqItem } from 'app/records/listings/eventFaq/eventFaqRecord'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useAnswer, type KeysOf } from './useEventFaq'

const ids = testIDs.screens.editListingScreen.eventFaq
const texts = 'screens.edit_listing.about.event_faq'

type Props = EventFaqOption & { descriptionPlaceholder?: string }

/** An item that the space offers, with its quantity and a description. */
export function EventFaqSwitcherQuantityDesc({
  value,
  title,
  label = '',
  sublabel,
  tooltip,
  hideQuantity = false,
  descriptionPlaceholder = localized(`${texts}.short_description`),
  testID,
}: Props) {
  // The option's value is the name of the answer field. The cast isn't checked, so it has to be a
  // field that holds an item.
  const field = value as KeysOf<EventFaqItem>
  const { answer: item, updateValues, send, switchAnswer } = useAnswer(field)
  // An empty object counts as offered: `{}` is on, while undefined and `{ deleted: true }` are
  // off.
  const isOffered = Boolean(item && !item.deleted)
  // A missing quantity stays undefined here, so that the field can tell it from a stored 0, which
  // shows as "0".
  const { description = '', quantity } = item ?? {}
  // The field's text for an item without a quantity: "0" if it is switched on here, else empty.
  const [emptyQuantity] = useState(isOffered ? '' : '0')
  const blank: EventFaqItem = { description: '', ...(!hideQuantity && { quantity: 0 }) }
  // Writes the whole item, since the field holds a single object; later spreads win. With `{
  // quantity: 4 }` stored, the description "Oak" gives `{ description: 'Oak', quantity: 4 }`. With
  // `{}` stored, it gives a quantity of 0. The fields that call this are shown only while the item
  // is offered, so no deletion mark is copied along.
  const updateItem = (changes: EventFaqItem) =>
    updateValues({ [field]: { ...blank, ...item, ...changes } }, blank)

  // The switch hands over both answers: the deletion mark for off, and an empty item for on.
  return (
    <View testID={resolveTestID(testID)}>
      {!!title && (
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
      )}
      <Switcher
        label={label}
        sublabel={sublabel}
        value={isOffered}
        onChange={(on) => switchAnswer(on, { deleted: true }, {})}
        testID={resolveTestID(ids.switcherDescriptionTextBox)}
      />
      {isOffered && (
        <View style={styles.details} testID={resolveTestID(ids.switcherInputContainer)}>
          {!hideQuantity && (
            <LabelInput
              label={localized(`${texts}.quantity`)}
              value={quantity === undefined ? emptyQuantity : String(quantity)}
              onChange={(text) => updateItem({ quantity: parseCount(text) })}
              onEndEditing={send}
              tooltip={tooltip}
            />
          )}
          <TextArea
            aria-label={`${label}: ${descriptionPlaceholder}`}
            value={description}
            onChange={(text) => updateItem({ description: text })}
            onEndEditing={send}
            placeholder={descriptionPlaceholder}
            maxLength={1000}
            testID={ids.switcherDescriptionTextBox}
          />
        </View>
      )}
      <Divider variant="extraSmall" />
    </View>
  )
}

type LabelInputProps = {
  label: string
  /**
   * A text rather than a number, so that the field can also be empty.
   */
  value: string
  onChange: (text: string) => void
  onEndEditing: () => void
  /** Explains what is counted. */
  tooltip?: string
}

/**
 * Dashes are dropped before the text reaches the caller: "-5" becomes "5", and "3-4" becomes "34".
 * The tooltip button appears only if there is a text to show, and opens it under the field's
 * label.
 */
const LabelInput = ({ label, value, onChange, onEndEditing, tooltip }: LabelInputProps) => (
  <View style={styles.row}>
    <Text style={legacyTheme.corvantiaTypography.Regular}>{label}</Text>
    {!!tooltip && (
      <IconButton
        aria-label={tooltip}
        onPress={() => Navigate('EventFaqTooltip', { title: label, description: tooltip })}
      >
        <TooltipIcon />
      </IconButton>
    )}
    <Input
      aria-label={label}
      value={value}
      // No negative numbers.
      onChange={(text) => onChange(text.replace(/[−–-]/g, ''))}
      onEndEditing={onEndEditing}
      keyboardType="number-pad"
      selectTextOnFocus
      style={styles.count}
      containerStyle={styles.countField}
      testID={resolveTestID(ids.switcherQuantityTextBox)}
    />
  </View>
)

/**
 * The automatic left margin pushes the count to the end of the row, whatever the length of the
 * label.
 */
const styles = StyleSheet.create({
  title: { ...legacyTheme.corvantiaHeadlines.H6, marginBottom: 16 },
  details: { gap: 16, marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  countField: { minWidth: 80, marginLeft: 'auto' },
  count: { textAlign: 'center', width: 80 },
})
