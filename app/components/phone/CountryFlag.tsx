import { lazy, Suspense } from 'react'
import { StyleSheet, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'

type Props = {
  /** The two-letter code. */
  country: string
}

const size = { width: 24, height: 16 }

// In a browser the flags are a separate chunk. If it fails to load, the phone field works without them.
const FlagDrawing = lazy(async () => {
  const file = await import('./FlagDrawing').catch(() => null)
  return { default: file?.FlagDrawing ?? (() => undefined) }
})

/** An SVG, since browsers on Windows and Linux lack the flag emojis. */
export function CountryFlag({ country }: Props) {
  return (
    <View style={[styles.frame, size]}>
      <Suspense>
        <FlagDrawing country={country} {...size} />
      </Suspense>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: 2, backgroundColor: colorTokens.gray200 },
})
