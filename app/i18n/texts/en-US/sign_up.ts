export const signUp = {
  'sign_up.auth.exceptions.something_went_wrong': 'Something went wrong. Please try again.',
}
