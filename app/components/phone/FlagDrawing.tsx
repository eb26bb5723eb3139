import * as flags from 'country-flag-icons/string/3x2'
import { SvgXml } from 'react-native-svg'

const drawings: Record<string, string | undefined> = flags

export function FlagDrawing({
  country,
  ...size
}: {
  country: string
  width: number
  height: number
}) {
  const drawing = drawings[country]
  return drawing && <SvgXml xml={drawing} {...size} />
}
