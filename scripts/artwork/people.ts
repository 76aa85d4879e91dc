/**
 * Names the pictures of people by what they express, so that scenes ask for a cheering girl and
 * the pose behind it, here an OK gesture, can be changed in one place. The values are plain
 * picture names; nothing is drawn or checked here.
 */
const girl = (pose: string) => `woman-${pose}`;
const boy = (pose: string) => `man-${pose}`;

export const girlWaving = girl('raising-hand');
export const girlShowing = girl('tipping-hand');
export const girlCheering = girl('gesturing-ok');
export const girlShrugging = girl('shrugging');
export const girlSad = girl('frowning');
export const girlAtLaptop = girl('technologist');
export const girlSearching = girl('detective');
export const girlInHeadscarf = girl('with-headscarf');

export const boyWaving = boy('raising-hand');
export const boyShowing = boy('tipping-hand');
export const boyCheering = boy('gesturing-ok');
export const boyShrugging = boy('shrugging');
export const boySad = boy('frowning');
export const boyRefusing = boy('gesturing-no');
export const boyFacepalming = boy('facepalming');
export const mechanic = boy('mechanic');
export const builder = boy('construction-worker');
