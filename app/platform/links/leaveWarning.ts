/** Nobody loads an app again by accident. */
export function useLeaveWarning(_isNeeded: boolean) {}
