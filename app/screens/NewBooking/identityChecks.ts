/** The status of the verification sheet when the guest has completed it. */
export const FLOW_COMPLETED = 'FlowCompleted'
export const VERIFIED = 'verified'

/** The text keys of the errors of an identity check, by the status of the sheet or the failure code of the server. */
export const IDV_ERRORS = {
  FlowCanceled: 'screens.verify_identity.error.session_cancelled',
  FlowFailed: 'screens.verify_identity.error.session_failed',
  unknown: 'screens.verify_identity.error.session_failed',
  consent_declined: 'screens.verify_identity.error.consent_declined',
  document_unverified_other: 'screens.verify_identity.error.session_failed',
  retry_not_allowed: 'screens.verify_identity.error.retry_not_allowed',
  /** The check couldn't be started, or has no result yet. */
  requestFailed: 'common.exceptions.something_went_wrong',
  under_supported_age: 'screens.verify_identity.error.under_supported_age',
} as const
