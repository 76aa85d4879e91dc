/*
 * Reports the load of a video with the fields that describe it.
 */
import { taggedFields } from './rows';

export const insiderVideo = {
  onLoadVidio: taggedFields('vidioplay_load', 'video_id', 'video_name', 'video_author', 'video_category'),
};
