import { lazy, Suspense } from 'react'
import { StyleSheet, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'

type Props = {
  /** The two-letter code. */
  country: string
}

const size = { width: 24, height: 16 }

// In a browser the flags are a file of their own. A number can be written without them.
const FlagDrawing = lazy(async () => {
  const file = await import('./FlagDrawing').catch(() => null)
  return { default: file?.FlagDrawing ?? (() => undefined) }
})

/** Drawn, since browsers on Windows and Linux lack the flags among their characters. */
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
