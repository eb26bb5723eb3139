import { localized } from 'app/i18n/localized'

/** "Party and event ideas". */
export const getIdeasLabel = (activityTitle: string) =>
  `${activityTitle} ${localized('ideas_pages.all_activities.card_label.ideas')}`
