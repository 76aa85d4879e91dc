/**
 * Cuts the first thumbnail segment out: "a/styles/thumbnail/public/b.jpg" becomes "a/b.jpg".
 */
const THUMBNAIL = '/styles/thumbnail/public';

export const Tunevo = { type: 'cms', fixBaseImageBg: (address = '') => address.replace(THUMBNAIL, '') };
