import { text } from 'app/basics/schema'

/** The schema of a message's attachment: a file, or the preview of a web page. */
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
