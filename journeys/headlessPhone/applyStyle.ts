import { type Node, type Yoga } from 'yoga-layout/load'
import type { Props } from './view'

const capital = (name: string) => name[0].toUpperCase() + name.slice(1)

/** What styles say in words, by the engine's names for it. */
const words: Record<string, string> = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  boxSizing: 'BOX_SIZING',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
}

const numbers = ['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio', 'width', 'height']
const limits = ['minWidth', 'minHeight', 'maxWidth', 'maxHeight']
const gaps: Record<string, string> = { gap: 'ALL', columnGap: 'COLUMN', rowGap: 'ROW' }

/** The edges by their ends in the names of properties; the later ones are those of other scripts. */
const edges: Record<string, string> = {
  '': 'ALL',
  Left: 'LEFT',
  Top: 'TOP',
  Right: 'RIGHT',
  Bottom: 'BOTTOM',
  Start: 'START',
  End: 'END',
  Horizontal: 'HORIZONTAL',
  Vertical: 'VERTICAL',
  Inline: 'HORIZONTAL',
  Block: 'VERTICAL',
  InlineStart: 'START',
  InlineEnd: 'END',
  BlockStart: 'TOP',
  BlockEnd: 'BOTTOM',
}

const places = ['left', 'top', 'right', 'bottom', 'start', 'end']

/** Tells "paddingTop", "borderTopWidth", "insetBlock" and "top" apart. */
function readEdge(name: string) {
  if (places.includes(name)) return ['Position', name.toUpperCase()]
  const [, kind, edge] = /^(margin|padding|border|inset)(\w*?)(?:Width)?$/.exec(name) ?? []
  return edge in edges ? [kind === 'inset' ? 'Position' : capital(kind), edges[edge]] : undefined
}

/** Hands the layout engine what a style says of sizes and places. */
export function applyStyle(yoga: Yoga, node: Node, style: Props) {
  const constants = yoga as unknown as Record<string, number>
  const setters = node as unknown as Record<string, (...values: unknown[]) => void>
  for (const [name, value] of Object.entries(style)) {
    if (value === null || value === undefined) continue
    const edge = readEdge(name)
    if (name in words) {
      const word = String(value).toUpperCase().replace('-', '_')
      const setter = name === 'position' ? 'setPositionType' : `set${capital(name)}`
      setters[setter](constants[`${words[name]}_${word}`])
    } else if (numbers.includes(name) || (limits.includes(name) && value !== 'auto')) {
      setters[`set${capital(name)}`](value)
    } else if (name in gaps) {
      node.setGap(constants[`GUTTER_${gaps[name]}`], value as number)
    } else if (edge) {
      setters[`set${edge[0]}`](constants[`EDGE_${edge[1]}`], value)
    }
  }
}
