import { localizedWithArgs } from 'app/i18n/localized'
import { nameIdeasActivity } from 'app/records/listings/photoCategories'

/** For example "Party and event ideas". */
export const getIdeasLabel = (activityTitle: string) =>
  localizedWithArgs('ideas_pages.all_activities.card_label.ideas', nameIdeasActivity(activityTitle))
