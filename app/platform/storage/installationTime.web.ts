export const readInstallationTime = async (): Promise<number | null> => null
