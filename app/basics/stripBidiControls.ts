const bidiControls = /[\u202a-\u202e\u2066-\u2069]/g

/**
 * Removes the control characters that change the direction of the text after them. Otherwise a name could reverse the
 * words that follow it, and "party\u202Egpj.exe" would look like a photo.
 */
export const stripBidiControls = (text: string) => text.replace(bidiControls, '')
