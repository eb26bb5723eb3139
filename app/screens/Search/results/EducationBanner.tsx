/*
 * Draws a card with a picture and the full-service sentence, and opens the explanation when
 * pressed. The sentence gets no link handler of its own, so the whole card is a single button.
 */
import { Image, StyleSheet, View } from 'react-native'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'
import { openFullServiceEducation } from './fullService'
import { FullServiceSentence } from './FullServiceSentence'

/** Shown above results that all include food and drink. */
export const EducationBanner = () => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    onPress={() => openFullServiceEducation(styles.sheetHeader)}
    style={styles.card}
  >
    <Image
      source={require('app/assets/images/food_and_drink_included_search_banner.png')}
      resizeMode="contain"
      style={styles.picture}
    />
    <View style={styles.text}>
      <FullServiceSentence style={typography.body1Long} />
    </View>
  </TouchableOpacity>
)

/**
 * `elevation` follows the spread and so wins over any value in `shadowMd`. The picture rounds its
 * own left corners because the card doesn't clip its content. `sheetHeader` is not for the card:
 * it is handed to the sheet that the press opens.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 16,
    borderRadius: 8,
    backgroundColor: colorTokens.purple200,
    ...shadowStyles.shadowMd,
    elevation: 4,
  },
  picture: {
    width: 64,
    height: 64,
    marginRight: 16,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
  },
  text: { flex: 1, paddingVertical: 8 },
  sheetHeader: { paddingTop: 4 },
})
