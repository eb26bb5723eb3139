/*
 * Edits a private copy of the number of attendees and hands it back when the button at the bottom
 * is pressed. With tiers it lists them as radio rows, and picking one sets the copy to a number
 * inside that tier; without tiers it offers a number field. Both ways write the same state, and a
 * count of 0 keeps the button disabled.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { NumberInput } from 'app/components/fields/NumberInput'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { AttendeeTier, ListingPrice } from 'app/records/listings/listingDetails'
import { isInTier } from 'app/records/prices/attendeePricing'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AttendeesItem } from './AttendeesItem'

const ids = testIDs.screens.attendees

type Props = {
  /** The tiers to choose from; without any the number is typed. */
  data?: AttendeeTier[]
  attendees: number
  /**
   * Receives the count on saving. Closing is left to the parent, as `onClose` is not called after
   * a save.
   */
  saveAttendees: (attendees: number) => void
  prices?: ListingPrice[]
  onClose?: () => void
  hidePrices?: boolean
}

/** Asks how many people will attend. */
export function Attendees({
  data = [],
  attendees,
  saveAttendees,
  prices,
  onClose,
  hidePrices,
}: Props) {
  // The prop is the initial value only: a later change of `attendees` does not reach a mounted
  // picker's count, although the tier rows still compare with the prop.
  const [count, setCount] = useState(attendees)
  const title = localized(`components.attendees.title.${data.length ? 'select' : 'enter'}`)
  // With 8 passed in and the tiers 1-5 and 6-15, picking 1-5 makes the count 5, and picking 6-15
  // again brings back 8 instead of 15. In the number field a count of 0 is shown as empty.
  return (
    <View style={styles.picker}>
      <View style={styles.header}>
        <Text
          role="heading"
          aria-level={2}
          style={styles.title}
          testID={resolveTestID(ids.enterNumberOfAttendeesLabel)}
        >
          {title}
        </Text>
        {!!onClose && <CloseButton onPress={onClose} />}
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.choices}>
        {data.map((tier, index) => (
          <AttendeesItem
            key={index}
            item={tier}
            attendees={count}
            // Whoever looks at another tier and comes back has the same number as before.
            setAttendees={(max) => setCount(isInTier(tier, attendees) ? attendees : max)}
            prices={prices}
            isFirst={index === 0}
            blackVariant
            hidePrices={hidePrices}
          />
        ))}
        {!data.length && (
          <NumberInput
            value={count || ''}
            onChange={(number) => setCount(Number(number))}
            decimals={0}
            keyboardType="number-pad"
            maxLength={6}
            aria-label={title}
            testID={resolveTestID(ids.numberOfAttendeesInput)}
          />
        )}
      </ScrollView>
      <PrimaryButton
        disabled={!count}
        onPress={() => saveAttendees(count)}
        testID={resolveTestID(ids.saveButton)}
      >
        {localized('account_edit_screen.action_button.save')}
      </PrimaryButton>
    </View>
  )
}

/**
 * The list takes the height left between title and button, so a long one scrolls while both stay
 * in view.
 */
const styles = StyleSheet.create({
  picker: { flex: 1, paddingHorizontal: 16, paddingVertical: 32 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 16 },
  title: { ...legacyTheme.corvantiaHeadlines.H6, flex: 1 },
  choices: { flex: 1 },
})
