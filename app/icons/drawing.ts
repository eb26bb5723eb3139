import type { namedPaths } from './namedPaths'

/** The SVG paths of an icon. A function, so that they load only when the icon is rendered. */
export type Drawing = () => string[]

export type DrawingName = keyof typeof namedPaths

export type Drawings = {
  /** Of the sized icons, by their name with its size. */
  paths: Record<string, Drawing>
  /** Of the named icons. */
  namedPaths: Partial<Record<DrawingName, Drawing>>
}
