import { text } from 'app/services/values/shape'
import { only } from './shapes'

/** A file, or the preview of a page, as messages hold it. */
export const chatAttachment = only({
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
})
