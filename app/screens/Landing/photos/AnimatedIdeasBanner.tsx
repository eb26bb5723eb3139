export const AnimatedIdeasBanner = (_: { order: number }) => null
