/*
 * Answers the app's requests for the mixtape and the podcasts, and passes on the handlers of the
 * music service that plays them. The mixtape reply gives the app the address, user id and key for
 * that service, along with playlist ids that the service can look up. Podcast albums are reshaped
 * into server records, with the caller's stamps marked on them.
 */
import { ok, type Call, type Feature } from '../../kit';
import { mediaPicture } from '../media';
import { hasEarned } from '../stamps/ledger';
import { albums, type Album } from './podcasts';
import { API_KEY, songList, songNotify, songStream, streamPages } from './service';
import { sides } from './songs';

/**
 * Yields 1 or 0 rather than a boolean; a caller without an account gets 0.
 */
const earned = ({ account }: Call, code: string, id: string | number) =>
  Number(Boolean(account && hasEarned(account, code, id)));

const mixtape = (call: Call) =>
  ok({
    title: 'Mixtape',
    base_bg: mediaPicture(call, 'music-tape'),
    base_icon: mediaPicture(call, 'home-mark-mixtape'),
    base_url: call.origin,
    base_user_id: call.account ? `kelvo-${call.account.id}` : 'kelvo-guest',
    base_api_key: API_KEY,
    playlist: sides.map(({ id, side, title, subtitle, playlistId, code, isForGuests }) => ({
      id,
      playlist_side: side,
      playlist_title: call.inLanguage(...title),
      playlist_subtitle: call.inLanguage(...subtitle),
      playlist_id: playlistId,
      playlist_from: '00:00',
      playlist_to: '23:59',
      app_code: code,
      mission_status: earned(call, code, id),
      is_guest_mode_content: isForGuests,
    })),
  });

/**
 * The creation date is made up from the id, one day back for each: album 11 is eleven days old.
 * The share pictures repeat the cover once per episode.
 */
const toServerAlbum = (call: Call) => (album: Album) => {
  const picture = mediaPicture(call, `music-${album.cover}`);
  return {
    id: album.id,
    album_title: call.inLanguage(...album.title),
    podcast_artist: album.artist,
    name_provider: album.provider,
    createdAt: new Date(Date.now() - album.id * 86_400_000).toISOString(),
    playlist_id: Number(album.playlistId),
    album_covernew: picture,
    add_image_for_share_new: album.episodes.map(() => ({ url: picture })),
    mission_status: earned(call, album.isTop ? 'M03' : 'M04', album.id),
    is_guest_mode_content: album.isForGuests,
  };
};

/**
 * An id wins over the top4 filter and yields one album or an empty list. Without an id, anything
 * but top4=1 selects the albums outside the top list.
 */
const podcasts = (call: Call) =>
  albums
    .filter(({ id, isTop }) => (call.query.id ? String(id) === call.query.id : isTop === (call.query.top4 === '1')))
    .map(toServerAlbum(call));

/**
 * Signed-in callers get the podcasts wrapped by ok, while the guest handlers return the bare
 * array.
 */
export const music: Feature = {
  signedIn: { settingTunevo: mixtape, getPodcasts: call => ok(podcasts(call)) },
  guests: { settingStrapiTunevo: mixtape, getPodcastsStrapi: podcasts, getPodcastsStrapiGuest: podcasts },
  // The music service is a house of its own: it knows the app by its key, and nobody's session.
  open: { songList, songStream, songNotify },
  pages: streamPages,
};
