import { string } from 'app/basics/schema'

/** The schema of a message's attachment: a file, or the preview of a web page. */
export const attachmentFields = {
  type: string(),
  title: string(),
  asset_url: string(),
  image_url: string(),
  thumb_url: string(),
  mime_type: string(),
  file_size: string(),
  text: string(),
  title_link: string(),
  og_scrape_url: string(),
}
