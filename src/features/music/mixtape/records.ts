import type { MixtapePlaylist, MixtapeSetting, MixtapeSong } from '@/store/slices/mixtape';

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export type ServerMixtapePlaylist = Sent<
  Record<'playlist_side' | 'playlist_title' | 'playlist_subtitle' | 'playlist_from' | 'playlist_to', string> & {
    id: string | number;
    playlist_id: string | number;
    app_code: string;
    mission_status: number | string;
    is_guest_mode_content: boolean;
  }
>;

export type ServerMixtapeSetting = Sent<
  Record<'base_bg' | 'base_icon' | 'base_url' | 'base_user_id' | 'base_api_key' | 'title', string> & {
    playlist: ServerMixtapePlaylist[];
  }
>;

export type ServerSong = Sent<MixtapeSong>;

export const getPlaylist = (playlist: ServerMixtapePlaylist): MixtapePlaylist => ({
  id: playlist.id ?? '',
  playlistSide: playlist.playlist_side ?? '',
  playlistTitle: playlist.playlist_title ?? '',
  playlistSubtitle: playlist.playlist_subtitle ?? '',
  playlistId: playlist.playlist_id ?? '',
  startTime: playlist.playlist_from ?? '',
  endTime: playlist.playlist_to ?? '',
  appCode: playlist.app_code ?? '',
  missionStatus: playlist.mission_status ?? 0,
  isGuestModeContent: playlist.is_guest_mode_content ?? false,
});

export const transformSettingMixTape = (setting: ServerMixtapeSetting): MixtapeSetting => ({
  imageBg: setting.base_bg ?? '',
  imageKaset: setting.base_bg ?? '',
  baseIcon: setting.base_icon ?? '',
  baseUrl: setting.base_url ?? '',
  baseUserId: setting.base_user_id ?? '',
  baseApiKey: setting.base_api_key ?? '',
  playlistTitle: setting.title ?? '',
  playlist: (setting.playlist ?? []).map(getPlaylist),
});

export const songTransformer = (song: ServerSong): MixtapeSong => ({
  songId: song.songId ?? '',
  songName: song.songName ?? '',
  albumName: song.albumName ?? '',
  artistName: song.artistName ?? '',
});
