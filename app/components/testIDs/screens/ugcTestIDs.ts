/**
 * Groups test IDs for user content by the home banner, the list of ideas and the ideas screen.
 * `ideasUploadSheet` is an ID itself and not a group. `backBtn` also occurs on the search screen
 * and in the host calendar.
 */
export const ugcTestIDs = {
  homeBanner: {
    ugcBanner: 'ugcBanner',
    ugcBannerText: 'ugcBannerText',
  },
  ideasActivityList: {
    activityImage: 'activityImg',
    backButton: 'backBtn',
    guestAvatar: 'guestAvatar',
    guestNamelabel: 'guestNamelabel',
    headerTitle: 'headerTitle',
    locationFilterIcon: 'locationFilterIcon',
    tagFilters: 'tagFilters',
  },
  ideasScreen: {
    activityTab: 'activityTab',
    categoryCard: 'categoryCard',
    categoryCardArrow: 'categoryCardArrow',
    featuredImage: 'featuredImg',
    featuredTab: 'featuredTab',
    uploadUgcButton: 'uploadUgcBtn',
    uploadUgcCloseButton: 'uploadUgcCloseBtn',
    uploadUgcContainer: 'uploadUgcCnt',
    uploadUgcNuxBox: 'uploadUgcNuxBox',
  },
  ideasUploadSheet: 'ideasUploadSheet',
}
