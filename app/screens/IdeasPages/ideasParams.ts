export type IdeasParams = {
  IdeasScreen: { defaultToActivityTab?: boolean }
  IdeasActivityScreen: {
    activityId: string
    activityLabel?: string
    selectedTagIds?: string[]
    selectedLocationId?: string
  }
  IdeasPhotoSelectionScreen: { isModal?: boolean }
}
