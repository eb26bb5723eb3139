/** A page can't lock the phone's orientation. */
export async function lockPortrait() {}

export async function unlockOrientation() {}
