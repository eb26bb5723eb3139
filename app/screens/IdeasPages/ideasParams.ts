export type IdeasParams = {
  IdeasBookingSelectionScreen: undefined
  IdeasFilterSheet: undefined
  IdeasPhotoSubmissionScreen: undefined
  IdeasUploadSheetScreen: undefined
  IdeasScreen: { defaultToActivityTab?: boolean }
  IdeasActivityScreen: {
    activityId: string
    activityLabel?: string
    selectedTagIds?: string[]
    selectedLocationId?: string
  }
  IdeasPhotoDetailScreen: {
    imageId: string
    /** The gallery from which the photo was opened: "featured", or an activity category. */
    imageType: string
    activityId?: string
    activityTitle?: string
  }
  IdeasPhotoSelectionScreen: { isModal?: boolean }
}
