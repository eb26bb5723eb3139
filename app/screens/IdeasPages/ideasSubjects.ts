import { createSubject } from 'app/basics/createSubject'

/** Whether the photos of an activity are being loaded anew, told `delay` milliseconds before it counts. */
export const ActivitiesLoadingSubject$ = createSubject<{ isLoading: boolean; delay?: number }>()

/** Sent once the server has taken the photos. */
export const IdeasPhotoSubmissionSubject$ = createSubject<{ success: boolean }>()
