/** The SVG paths of an icon. A function, so that they load only when the icon is rendered. */
export type Drawing = () => string[]
