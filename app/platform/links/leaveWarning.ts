/** Apps can't be reloaded by accident. */
export function useLeaveWarning(_isNeeded: boolean) {}
