export const NudgesSection = () => null
