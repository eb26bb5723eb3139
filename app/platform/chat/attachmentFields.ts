import { text } from 'app/basics/schema'

/** What a message holds of a file, or of the preview of a page. */
export const attachmentFields = {
  type: text(),
  title: text(),
  asset_url: text(),
  image_url: text(),
  thumb_url: text(),
  mime_type: text(),
  file_size: text(),
  text: text(),
  title_link: text(),
  og_scrape_url: text(),
}
