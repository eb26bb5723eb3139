/** A day; January is month 1. */
export type CalendarDay = { year: number; month: number; day: number }

/**
 * Any field may be missing or null; convertBoard replaces both with one default, so the rest of
 * the app has a single empty value to check per field.
 */
export type Project = Partial<{
  _id: string | null
  external_id: string | null
  name: string | null
  description: string | null
  location: string | null
  type: unknown
  activity: string | null
  cover_img_id: string | null
  /**
   * Missing or null counts as true in convertBoard, so notifications are then shown as off.
   */
  do_not_notify: boolean | null
  created: string | number | null
  schedule:
    { start?: { date?: { y?: number | null; m?: number | null; d?: number | null } } }[] | null
  created_by_sso_id: string | null
}>

function activityDate(project?: Project | null): CalendarDay | null {
  // Just the first schedule entry counts. A date such as { y: 2030, m: 5 } gives null, as its day
  // is missing.
  const { y, m, d } = project?.schedule?.[0]?.start?.date ?? {}
  return y != null && m != null && d != null ? { year: y, month: m, day: d } : null
}

/** A board as the app keeps it. The server calls it a project. */
export const convertBoard = (project?: Project | null) => ({
  id: project?._id ?? null,
  externalId: project?.external_id ?? null,
  name: project?.name ?? '',
  description: project?.description ?? '',
  location: project?.location ?? '',
  type: project?.type ?? null,
  activity: project?.activity ?? null,
  coverImageId: project?.cover_img_id ?? null,
  isNotificationsEnabled: !(project?.do_not_notify ?? true),
  created: project?.created ?? null,
  activityDate: activityDate(project),
  createdBySsoId: project?.created_by_sso_id ?? null,
})

/**
 * Derived from the converter, so a field added there appears in the type as well.
 */
export type BoardRecord = ReturnType<typeof convertBoard>

/**
 * The values a form may send; ids, cover image and creator can't be changed through it.
 */
export type BoardValues = Partial<
  Pick<
    BoardRecord,
    'name' | 'location' | 'activity' | 'description' | 'isNotificationsEnabled' | 'activityDate'
  >
>

/** The body that creates or changes a board; it holds only the values that are given. */
export function combineBoardData(values: BoardValues): Project {
  // The date is renamed so that it doesn't shadow the function activityDate.
  const {
    name,
    location,
    activity,
    description,
    isNotificationsEnabled,
    activityDate: date,
  } = values
  // Null and undefined are left out, but '' and false are kept, so a text can be emptied and
  // notifications switched off: false is sent as do_not_notify: true.
  return {
    ...(name != null && { name }),
    ...(location != null && { location }),
    ...(activity != null && { activity }),
    ...(description != null && { description }),
    ...(isNotificationsEnabled != null && { do_not_notify: !isNotificationsEnabled }),
    ...(date && { schedule: [{ start: { date: { y: date.year, m: date.month, d: date.day } } }] }),
  }
}
