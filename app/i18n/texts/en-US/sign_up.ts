export const signUp = {
  'sign_up.auth.exceptions.auth_session_error':
    'We couldn’t restore your session. Please log in again.',
  'sign_up.auth.exceptions.general_exception': 'Authentication',
  'sign_up.auth.exceptions.incorrect_combination': 'Email and password combination is incorrect.',
  'sign_up.auth.exceptions.something_went_wrong': 'Something went wrong. Please try again.',
}
