/**
 * Opens URLs in a new tab, which gets no reference to this page.
 */
export const canOpenUrl = async (url: string): Promise<boolean> => url !== ''

export async function openExternalUrl(url: string): Promise<void> {
  window.open(url, '_blank', 'noopener')
}
