import { createSubject } from 'app/basics/createSubject'

/** Whether the photos of an activity are reloading. Takes effect after `delay` milliseconds. */
export const ActivitiesLoadingSubject$ = createSubject<{ isLoading: boolean; delay?: number }>()

/** Emitted once the server has accepted the photos. */
export const IdeasPhotoSubmissionSubject$ = createSubject<{ success: boolean }>()
