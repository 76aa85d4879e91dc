const ID_LENGTH = 11;
const AFTER_QUERY_KEY = /^.*(?:youtu\.be\/|\/v\/|\/u\/\w\/|\/embed\/|[?&]v=)([^#&?]*)/;
const AFTER_WATCH_PAGE = /^.*(?:youtu\.be\/|\/v\/|\/u\/\w\/|\/embed\/|\/watch\?\??v?=?)([^#&?]*)/;

function readId(pattern: RegExp, link?: string | null) {
  const id = pattern.exec(link ?? '')?.[1];
  return id?.length === ID_LENGTH ? id : null;
}

export const getYoutubeVideoId = (link?: string | null) => readId(AFTER_QUERY_KEY, link) ?? '';

export const getYoutubeId = (link?: string | null) => readId(AFTER_WATCH_PAGE, link);
