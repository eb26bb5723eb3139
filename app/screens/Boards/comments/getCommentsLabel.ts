import { localized } from 'app/i18n/localized'

/** The label for a number of comments. If there are none, the short form invites the user to write one. */
export function getCommentsLabel(count: number, isShort = false) {
  const singular = localized('screens.board.attached_listing.comments.singular')
  if (count > 1) return `${count} ${localized('screens.board.attached_listing.comments.plural')}`
  if (count === 1) return `1 ${singular}`
  return isShort
    ? singular
    : localized('screens.board.comment_board_bottom_sheet.title_placeholder')
}
