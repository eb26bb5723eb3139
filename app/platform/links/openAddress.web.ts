/**
 * Opens addresses in a new tab; only an empty one counts as unopenable.
 */
export const canOpenAddress = async (address: string): Promise<boolean> => address !== ''

export async function openAddress(address: string): Promise<void> {
  window.open(address, '_blank', 'noopener')
}
