import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { truncateText } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

/** A truncated text, with a button that shows the rest. */
export function ShowMore({ text = '', textLength = 80 }: { text?: string; textLength?: number }) {
  const [isExpanded, setIsExpanded] = useState(false)
  if (!text) return null
  return (
    <View style={styles.block}>
      <Text style={typography.body2Long}>{isExpanded ? text : truncateText(text, textLength)}</Text>
      {text.length > textLength && (
        <TouchableOpacity
          role="button"
          aria-expanded={isExpanded}
          activeOpacity={opacityTokens.active}
          hitSlop={10}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
        >
          <Text style={typography.body2Link}>
            {localized(`components.show_${isExpanded ? 'less' : 'more'}_button`)}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginTop: 8 },
  toggle: { alignSelf: 'flex-start', marginTop: 4 },
})
