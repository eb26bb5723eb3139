/*
 * Shows one gallery section at a time, below a row of buttons with the names of all sections. The
 * URL picks the first one, and after that the choice lives in local state, so pressing a button
 * does not change the URL.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { PillHeaderButton } from 'app/components/buttons/PillHeaderButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { colorTokens } from 'app/theme/colorTokens'
import { filledSections, gallerySections } from './gallerySections'

/**
 * On a name in both groups the filled section would win, so the names need to be unique.
 */
const sections = { ...gallerySections, ...filledSections }
const names = Object.keys(sections)
/**
 * Without a `location` the search is `undefined`, which gives no parameters and so `null` here.
 */
const requested = new URLSearchParams(globalThis.location?.search).get('gallery')

/** For development: the shared components in their states. */
export function GalleryScreen() {
  // Only a known name is accepted; anything else falls back to the first section, so the lookup
  // below finds a component.
  const [name, setName] = useState(names.find((known) => known === requested) ?? names[0])
  const Section = sections[name]
  // Filled sections get the remaining height and no scroll view. The others scroll, and the `key`
  // remounts the scroll view on a change of section, so that each starts at its top.
  return (
    <ScreenContainer>
      <View style={styles.names}>
        {names.map((other) => (
          <PillHeaderButton
            key={other}
            title={other}
            highlighted={other === name}
            onPress={() => setName(other)}
          />
        ))}
      </View>
      {name in filledSections ? (
        <View style={styles.filled}>
          <Section />
        </View>
      ) : (
        <ScrollView key={name} contentContainerStyle={styles.section}>
          <Section />
        </ScrollView>
      )}
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  names: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray300,
  },
  filled: { flex: 1, overflow: 'hidden' },
  section: { gap: 24, padding: 16, paddingBottom: 48 },
})
