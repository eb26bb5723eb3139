import { Fragment } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { capitalizeFirstLetterText } from 'app/i18n/labels'
import { Icon } from 'app/icons/Icon'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import type { CardCaption } from './cardData'
import { SeparatorDot } from './SeparatorDot'

type Props = { captions: CardCaption[]; showQuestion?: boolean }

/** What the price includes. It ignores touches, which go to the price and the card. */
export function ListingCardZone3B({ captions, showQuestion = false }: Props) {
  return (
    <View pointerEvents="none" style={styles.row}>
      <Text numberOfLines={1} style={typography.caption2}>
        {captions.map(({ text, color }, index) => (
          <Fragment key={text}>
            {index > 0 && (
              <View style={styles.separator}>
                <SeparatorDot />
              </View>
            )}
            <Text style={!!color && { color }}>{capitalizeFirstLetterText(text)}</Text>
          </Fragment>
        ))}
      </Text>
      {showQuestion && <Icon name="Question16" color={colorTokens.gray600} />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 2 },
  // A view inside a text sits on the baseline: this moves the dot up to the middle of the line.
  separator: { paddingHorizontal: 4, transform: [{ translateY: -2 }] },
})
