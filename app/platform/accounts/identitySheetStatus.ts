export type IdentitySheetStatus = 'FlowCompleted' | 'FlowCanceled' | 'FlowFailed'
