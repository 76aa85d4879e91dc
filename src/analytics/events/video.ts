/*
 * Reports clicks on videos and the loading of the video pages.
 */
import { event, eventWith } from './rows';

/**
 * Video names the four fields that callers must supply wherever a certain video is meant; they are
 * sent under these same names.
 */
type Video = 'video_id' | 'video_name' | 'video_author' | 'video_category';

export const analyticVideo = {
  onClickVideoAuthor: eventWith<Video>('videoAuthor_click'),
  onClickVideoCard: eventWith<Video>('KT_Vidio_click', 'KT_TabPlay'),
  onClickVideoSeeAllLabel: event('KT_Vidio_seeAll', 'KT_TabPlay'),
  onLoadVideoSeru: event('Vidio', 'Vidio'),
  onClickVideoBanner: eventWith<Video>('Vidio_Banner_click', 'Vidio'),
  onClickAnotherVideoBannerClick: eventWith<Video>('Vidio_Item_click', 'Vidio'),
  onLoadVidio: eventWith<Video>('VidioPlay_load', 'Vidio'),
};
