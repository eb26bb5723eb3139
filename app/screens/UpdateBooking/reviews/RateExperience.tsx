/*
 * Asks for a star rating and whether the user would book again, then adds a note that names the
 * person reviewed. Neither answer is stored here: both arrive as props, and each choice is
 * reported through its own callback.
 */
import { StyleSheet, Text, View } from 'react-native'
import { RadioButton } from 'app/components/selection/RadioButton'
import { Rating } from 'app/components/text/Rating'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  revieweeFirstName: string
  /**
   * The parent has to hand the new count back as `starsCount`, since nothing here remembers it.
   */
  handleRate: (stars: number) => void
  handleYesOrNoBookingRepeat: (again: boolean) => void
  starsCount: number
  /**
   * There is no unanswered state: true selects the first button and false the second, so exactly
   * one is selected.
   */
  bookAgain: boolean
}

export const RateExperience = ({
  revieweeFirstName,
  handleRate,
  handleYesOrNoBookingRepeat,
  starsCount,
  bookAgain,
}: Props) => (
  <View style={styles.block}>
    <View>
      <Text style={styles.title}>{localized('booking_review.sections.rate')}</Text>
      <Rating rating={starsCount} editable onRatingSelect={handleRate} />
    </View>
    <View role="radiogroup" style={styles.answers}>
      <RadioButton
        value
        isSelected={bookAgain}
        onChange={handleYesOrNoBookingRepeat}
        label={localized('screens.listing.reviews.yes_book_again')}
        circleFirst
      />
      <RadioButton
        value={false}
        isSelected={!bookAgain}
        onChange={handleYesOrNoBookingRepeat}
        label={localized('screens.listing.reviews.no_book_again')}
        circleFirst
      />
    </View>
    <Text style={styles.note}>
      {localizedWithArgs('screens.booking_review.label.private_review', revieweeFirstName)}
    </Text>
  </View>
)

const { corvantiaTypography } = legacyTheme

/**
 * `gap` separates only the direct children of the block. The title and the stars share an inner
 * view, so the space between them needs a margin of its own.
 */
const styles = StyleSheet.create({
  block: { gap: 24 },
  title: { ...corvantiaTypography.Medium, marginBottom: 8 },
  answers: { gap: 16 },
  note: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
})
