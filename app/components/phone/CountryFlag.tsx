import * as flags from 'country-flag-icons/string/3x2'
import { StyleSheet, View } from 'react-native'
import { SvgXml } from 'react-native-svg'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  /** The two-letter code. */
  country: string
  width?: number
}

const drawings: Record<string, string | undefined> = flags

/** Drawn, since browsers on Windows and Linux lack the flags among their characters. */
export function CountryFlag({ country, width = 24 }: Props) {
  const size = { width, height: (width * 2) / 3 }
  const drawing = drawings[country]
  return <View style={[styles.frame, size]}>{!!drawing && <SvgXml xml={drawing} {...size} />}</View>
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: 2, backgroundColor: legacyTheme.colors.gray200 },
})
