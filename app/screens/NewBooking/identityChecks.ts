/** How the verification sheet ends when the guest got to its end. */
export const FLOW_COMPLETED = 'FlowCompleted'
export const VERIFIED = 'verified'

/** Why an identity check failed: the sheet's result or the server's code, and the text's key. */
export const IDV_ERRORS = {
  FlowCanceled: 'screens.verify_identity.error.session_cancelled',
  FlowFailed: 'screens.verify_identity.error.session_failed',
  unknown: 'screens.verify_identity.error.session_failed',
  consent_declined: 'screens.verify_identity.error.consent_declined',
  document_unverified_other: 'screens.verify_identity.error.session_failed',
  retry_not_allowed: 'screens.verify_identity.error.retry_not_allowed',
  under_supported_age: 'screens.verify_identity.error.under_supported_age',
} as const
