/*
 * Lists the colours, shadows and text styles of the theme, each drawn with the token it names. The
 * lists are read from the theme objects, so a token added there appears here by itself, in the
 * order of its declaration.
 */
import { StyleSheet, Text, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'
import { Example } from './Example'

/**
 * In the shadow cards the token comes after styles.card, so it wins wherever both set the same
 * property. Text styles are held to one line, which keeps a large one from wrapping its name.
 */
export function TokensSection() {
  return (
    <>
      <Example name="Colours" isRow>
        {Object.entries(colorTokens).map(([name, backgroundColor]) => (
          <View key={name} style={styles.swatch}>
            <View style={[styles.color, { backgroundColor }]} />
            <Text style={typography.caption1}>{name}</Text>
          </View>
        ))}
      </Example>
      <Example name="Shadows" isRow>
        {Object.entries(shadowStyles).map(([name, shadow]) => (
          <View key={name} style={[styles.card, shadow]}>
            <Text style={typography.caption2}>{name}</Text>
          </View>
        ))}
      </Example>
      <Example name="Text styles">
        {Object.entries(typography).map(([name, style]) => (
          <Text key={name} numberOfLines={1} style={style}>
            {name}
          </Text>
        ))}
      </Example>
    </>
  )
}

/**
 * The border outlines a swatch even when its colour matches what lies behind it.
 */
const styles = StyleSheet.create({
  swatch: { width: 76, gap: 4 },
  color: {
    height: 32,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded4,
  },
  card: {
    padding: 16,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.baseWhite,
  },
})
