export async function signOutOfGoogle() {}
