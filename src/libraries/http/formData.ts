import { filePart, type LocalFile } from './filePart';

const isLocalFile = (value: unknown): value is LocalFile => typeof value === 'object' && !!value && 'uri' in value;

/** A multipart form of texts and of files given as `{ uri, name, type }`. Fields without a value are left out. */
export async function toFormData(fields: object) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (isLocalFile(value)) form.append(name, await filePart(value));
    else if (value !== undefined && value !== null) form.append(name, String(value));
  }
  return form;
}
