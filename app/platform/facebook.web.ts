export function initializeFacebook() {}

export async function logOutOfFacebook() {}
