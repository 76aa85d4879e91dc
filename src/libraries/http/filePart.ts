export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/** The phones' `FormData` takes this record in a blob's place and reads the file itself. */
export const filePart = async ({ uri, name, type }: LocalFile) => ({ uri, name, type }) as unknown as Blob;
