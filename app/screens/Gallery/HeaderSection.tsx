/*
 * Shows `AnimatedHeader` in two ways: with its states set by hand, and bound to a real scroll
 * view. In the second, `useIsScrolled` links the two, as its props go to the scroll view and its
 * flag comes back to the header.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { AnimatedHeader } from 'app/components/layout/AnimatedHeader'
import { useIsScrolled } from 'app/components/layout/useIsScrolled'
import { CloseIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { Example } from './Example'

/**
 * The buttons are here for their looks, so a press does nothing.
 */
const noop = () => {}

export function HeaderSection() {
  // Serves the second example only; the headers of the first have `isScrolled` fixed or left out.
  const { isScrolled, scrollProps } = useIsScrolled()
  return (
    <>
      <Example name="AnimatedHeader: at the top, scrolled, with a close icon and no way back">
        <AnimatedHeader title="Add-ons" headerRight={<SaveAddButton onPress={noop} />} />
        <AnimatedHeader title="A title that is too long for its half of the row" isScrolled />
        <AnimatedHeader title="Payments" BackIcon={CloseIcon} isScrolled />
        <AnimatedHeader title="Centred" showBackButton={false} isScrolled />
      </Example>
      <Example name="AnimatedHeader: title and action come with the scrolling">
        <View style={styles.screen}>
          <AnimatedHeader
            title="My spaces"
            headerRight={<SaveAddButton onPress={noop} isAddLabel />}
            isScrolled={isScrolled}
            animateHeaderTitle
            animateHeaderRight
          />
          <ScrollView {...scrollProps} contentContainerStyle={styles.content}>
            <Text style={typography.headline3B}>My spaces</Text>
            <Text style={typography.body2}>Scroll this text up.</Text>
          </ScrollView>
        </View>
      </Example>
    </>
  )
}

/**
 * The content has to be taller than its frame, 600 against 300, or there would be nothing to
 * scroll and the title and action would never come in.
 */
const styles = StyleSheet.create({
  screen: { height: 300, borderWidth: 1, borderColor: colorTokens.gray300 },
  content: { gap: 16, height: 600, padding: 16 },
})
