import { useAppSelector } from 'app/session/useAppSelector'
import { selectIsReturningUser } from './landingSelectors'

/** How the home screen's events name the guest. */
export const useUserType = () => (useAppSelector(selectIsReturningUser) ? 'returning' : 'new')
