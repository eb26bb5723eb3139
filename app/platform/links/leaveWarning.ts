/** Apps can't be reloaded by accident. */
export function useLeaveWarning(_isNeeded: boolean) {}

export function useReloadBlock(_isNeeded: boolean) {}

export const trackWork = <Result>(work: Promise<Result>) => work

export const wouldLoseWork = () => false
