const turns = /[\u202a-\u202e\u2066-\u2069]/g

/**
 * Without the signs that turn the direction of whatever follows: a name with one would turn the words after it,
 * and "party\u202Egpj.exe" read as a photo.
 */
export const stripBidiControls = (text: string) => text.replace(turns, '')
