import { type Node, type Yoga } from 'yoga-layout/load'
import type { Props } from './view'

const capitalise = (name: string) => name[0].toUpperCase() + name.slice(1)

/** Style properties with keyword values, and the prefix of their constants in Yoga. */
const keywordEnums: Record<string, string> = {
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

/** Yoga's edges by the suffix of a property's name. The last six are logical properties (`marginInlineStart`). */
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

const positionEdges = ['left', 'top', 'right', 'bottom', 'start', 'end']

/** Splits a name like "paddingTop", "borderTopWidth", "insetBlock" or "top" into Yoga's setter and edge. */
function parseEdge(name: string) {
  if (positionEdges.includes(name)) return ['Position', name.toUpperCase()]
  const [, kind, edge] = /^(margin|padding|border|inset)(\w*?)(?:Width)?$/.exec(name) ?? []
  return edge in edges ? [kind === 'inset' ? 'Position' : capitalise(kind), edges[edge]] : undefined
}

/** Sets the layout properties of a style on a Yoga node. */
export function applyStyle(yoga: Yoga, node: Node, style: Props) {
  const constants = yoga as unknown as Record<string, number>
  const setters = node as unknown as Record<string, (...values: unknown[]) => void>
  for (const [name, value] of Object.entries(style)) {
    if (value === null || value === undefined) continue
    const edge = parseEdge(name)
    if (name in keywordEnums) {
      const keyword = String(value).toUpperCase().replace('-', '_')
      const setter = name === 'position' ? 'setPositionType' : `set${capitalise(name)}`
      setters[setter](constants[`${keywordEnums[name]}_${keyword}`])
    } else if (numbers.includes(name) || (limits.includes(name) && value !== 'auto')) {
      setters[`set${capitalise(name)}`](value)
    } else if (name in gaps) {
      node.setGap(constants[`GUTTER_${gaps[name]}`], value as number)
    } else if (edge) {
      setters[`set${edge[0]}`](constants[`EDGE_${edge[1]}`], value)
    }
  }
}
