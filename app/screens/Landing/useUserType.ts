import { useAppSelector } from 'app/store/useAppSelector'
import { selectIsReturningUser } from './landingSelectors'

/** How the home screen's events name the guest. */
export const useUserType = () => (useAppSelector(selectIsReturningUser) ? 'returning' : 'new')
