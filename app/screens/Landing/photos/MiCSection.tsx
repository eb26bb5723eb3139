export const MiCSection = (_: { order: number }) => null
