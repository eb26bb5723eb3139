export const signUp = {
  'sign_up.auth.exceptions.apple.cannot_get_id_or_access_token':
    'We couldn’t connect to this login method. Please try again.',
  'sign_up.auth.exceptions.auth_session_error':
    'We couldn’t restore your session. Please log in again.',
  'sign_up.auth.exceptions.cannot_get_access_token':
    'We couldn’t log you in with this account. Please try again.',
  'sign_up.auth.exceptions.client_token_empty':
    'We couldn’t connect to Facebook. Please try again.',
  'sign_up.auth.exceptions.facebook_tracking':
    'Without the permission to track, Facebook can’t sign you in. Please choose another way.',
  'sign_up.auth.exceptions.general_exception': 'Authentication',
  'sign_up.auth.exceptions.inactive_account':
    'Your account is inactive. Please contact our support team to reactivate it.',
  'sign_up.auth.exceptions.incorrect_combination': 'Email and password combination is incorrect.',
  'sign_up.auth.exceptions.incorrect_email_address': 'Enter a valid email address.',
  'sign_up.auth.exceptions.should_sign_up': "You don't have an account with us, please sign up.",
  'sign_up.auth.exceptions.something_went_wrong': 'Something went wrong. Please try again.',
  'sign_up.auth.exceptions.token_revoked':
    'Corvantia no longer has access to this account. Please log in again.',
  'sign_up.auth.exceptions.transfer_different_team':
    'This account has been transferred. Please use a different login method.',
  'sign_up.auth.exceptions.unknown_error': 'An unknown error occurred. Please try again.',
  'sign_up.auth.exceptions.use_email_pw':
    'Looks like you already have an account with us. Please log in using your email and password.',
  'sign_up.auth.exceptions.use_other_method':
    'Looks like you already have an account with us. Please log in using your {0} account.',
  'sign_up.auth.exceptions.user_not_found':
    'We couldn’t find this account. Please use a different login method.',
}
