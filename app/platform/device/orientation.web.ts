/** A page has no say in how the phone is held. */
export async function lockPortrait() {}

export async function unlockOrientation() {}
