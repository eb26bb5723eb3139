/*
 * Translates between the server's project and the app's board. `convertBoard` parses an unknown
 * response with the `project` schema and renames its fields; `combineBoardData` goes the other way
 * for the fields that a form can change. Two fields also change their meaning or shape:
 * `do_not_notify` is negated, and the first schedule entry becomes `activityDate`. A change to
 * either must be made in both directions.
 */
import {
  boolean,
  array,
  required,
  number,
  object,
  string,
  type Unparsed,
  type Infer,
} from 'app/basics/schema'

/** A day; January is month 1. */
export type ActivityDay = { year: number; month: number; day: number }

const day = object({ y: required(number()), m: required(number()), d: required(number()) })

/**
 * Keeps the format in which the value arrived, text or number. Anything else, including a missing
 * value, becomes null.
 */
const timestamp = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? value : null

const project = object(
  {
    _id: string(null),
    external_id: string(null),
    name: string(''),
    description: string(''),
    location: string(''),
    activity: string(null),
    cover_img_id: string(null),
    do_not_notify: boolean(true),
    schedule: array(object({ start: object({ date: day }) }), []),
    created: timestamp,
    // Accepts a value of any kind and only turns undefined into null.
    type: (value: unknown) => value ?? null,
    created_by_sso_id: string(null),
  },
  {},
)

type Project = Unparsed<Infer<typeof project>>

/**
 * Reads only the first schedule entry. An empty schedule, or an entry without a start date, gives
 * null.
 */
function activityDate({ schedule }: Infer<typeof project>): ActivityDay | null {
  const date = schedule[0]?.start?.date
  return date ? { year: date.y, month: date.m, day: date.d } : null
}

/** A board as the app keeps it. The server calls it a project. */
export function convertBoard(response: unknown) {
  const board = project(response)
  return {
    id: board._id,
    externalId: board.external_id,
    name: board.name,
    description: board.description,
    location: board.location,
    type: board.type,
    activity: board.activity,
    coverImageId: board.cover_img_id,
    isNotificationsEnabled: !board.do_not_notify,
    created: board.created,
    activityDate: activityDate(board),
    createdBySsoId: board.created_by_sso_id,
  }
}

export type BoardRecord = ReturnType<typeof convertBoard>

export type BoardValues = Partial<
  Pick<
    BoardRecord,
    'name' | 'location' | 'activity' | 'description' | 'isNotificationsEnabled' | 'activityDate'
  >
>

/** The request body that creates or changes a board. It omits missing values. */
export function combineBoardData(values: BoardValues): Project {
  const {
    name,
    location,
    activity,
    description,
    isNotificationsEnabled,
    activityDate: date,
  } = values
  // Spreading `false` adds nothing, so null and undefined leave their key out. An empty string or
  // `false` is still sent: `{ description: '', isNotificationsEnabled: false }` becomes `{
  // description: '', do_not_notify: true }`.
  return {
    ...(name != null && { name }),
    ...(location != null && { location }),
    ...(activity != null && { activity }),
    ...(description != null && { description }),
    ...(isNotificationsEnabled != null && { do_not_notify: !isNotificationsEnabled }),
    ...(date && { schedule: [{ start: { date: { y: date.year, m: date.month, d: date.day } } }] }),
  }
}
