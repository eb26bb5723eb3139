/*
 * Draws one titled group of filter pills for the filter sheet, with a link that shows all or fewer
 * of them. Whether a pill is chosen and what a tap does come with the pill itself; the section
 * only remembers whether it is expanded.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PillHeaderButton } from 'app/components/buttons/PillHeaderButton'
import { Divider } from 'app/components/layout/Divider'
import { localized } from 'app/i18n/localized'
import { typography } from 'app/theme/typography'
import { filterSectionStyles } from './filterSectionStyles'

const COLLAPSED_COUNT = 10

/**
 * The id serves as the React key and must be unique within a section.
 */
type Pill = { id: string; title: string; isChosen: boolean; onPress: () => void }
type Props = { title: string; pills: Pill[]; hideDivider: boolean }

/** The filters of one kind. A long list is collapsed at first. */
export function TagSection({ title, pills, hideDivider }: Props) {
  const [isExpanded, setIsExpanded] = useState(false)
  // Must stay below useState, since hooks have to run in the same order on each render. An empty
  // section leaves no title or divider behind.
  if (!pills.length) return null
  // With 12 pills, 10 show at first and the link reveals the other 2, which may include chosen
  // ones. With exactly 10 all are shown and there is no link.
  const shown = isExpanded ? pills : pills.slice(0, COLLAPSED_COUNT)
  return (
    <View>
      {!!title && (
        <Text role="heading" aria-level={2} style={filterSectionStyles.title}>
          {title}
        </Text>
      )}
      <View style={styles.pills}>
        {shown.map(({ id, title: label, isChosen, onPress }) => (
          <PillHeaderButton
            key={id}
            title={label}
            highlighted={isChosen}
            iconName={isChosen ? 'Close20' : undefined}
            onPress={onPress}
          />
        ))}
      </View>
      {pills.length > COLLAPSED_COUNT && (
        <LinkButton
          highlighted={false}
          containerStyle={styles.toggle}
          textStyle={typography.body1MLink}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          {localized(`list_toggle.strings.${isExpanded ? 'show_less' : 'show_all'}`)}
        </LinkButton>
      )}
      {!hideDivider && <Divider style={filterSectionStyles.divider} />}
    </View>
  )
}

/**
 * The link aligns to the start, so that it is only as wide as its text.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  toggle: { alignSelf: 'flex-start', marginTop: 16 },
})
