/*
 * Shows the components that divide and frame a screen: dividers, separators, and a scroll view
 * with a footer. Nothing here holds state. Bordered boxes stand in for a screen, so that the edges
 * a component reaches, or scrolls within, can be seen.
 */
import { StyleSheet, Text, View } from 'react-native'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Divider, DividerVariant } from 'app/components/layout/Divider'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { Separator } from 'app/components/layout/Separator'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { Example } from './Example'

/**
 * Taken from the object itself, so a new variant gets its row without an edit. The example's title
 * says "four" in plain text and has to be changed by hand.
 */
const variants = Object.values(DividerVariant)

export function LayoutSection() {
  // The separator is shown in both directions. The one with `DIRECTION_ROW` stands between two
  // texts and depends on `styles.row` to lay them side by side; in a column it would not part left
  // from right.
  return (
    <>
      <Example name="Divider, in its four variants">
        <View style={styles.frame}>
          {variants.map((variant) => (
            <View key={variant}>
              <Text style={typography.body1}>{variant}</Text>
              <Divider variant={variant} />
            </View>
          ))}
        </View>
      </Example>
      <Example name="Separator: with a text, as a band, between two in a row">
        <Separator text="or" />
        <Separator size={10} color={colorTokens.gray300} />
        <View style={styles.row}>
          <Text style={typography.body1}>left</Text>
          <Separator direction={Separator.DIRECTION_ROW} size={48} />
          <Text style={typography.body1}>right</Text>
        </View>
      </Example>
      <Example name="KeyboardAvoidingScrollView with a ScreenFooter">
        <View style={styles.screen}>
          <KeyboardAvoidingScrollView
            contentContainerStyle={styles.content}
            renderFooter={() => (
              <ScreenFooter>
                <PrimaryButton>Continue</PrimaryButton>
              </ScreenFooter>
            )}
          >
            <Text style={typography.body2}>The content scrolls above the footer.</Text>
          </KeyboardAvoidingScrollView>
        </View>
      </Example>
    </>
  )
}

/**
 * The content is 400 high in a frame of 240, so it overflows by at least 160 even before the
 * footer takes its share. With less content the scrolling above the footer could not be tried.
 */
const styles = StyleSheet.create({
  frame: { padding: 8, borderWidth: 1, borderColor: colorTokens.gray300 },
  row: { flexDirection: 'row' },
  screen: { height: 240, borderWidth: 1, borderColor: colorTokens.gray300 },
  content: { height: 400, padding: 16 },
})
