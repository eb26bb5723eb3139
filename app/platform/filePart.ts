/** A file of the device as a part of a form. The phones' forms take its description, and read it themselves. */
export const filePart = async (uri: string, name: string, type: string): Promise<Blob> =>
  ({ uri, name, type }) as unknown as Blob
