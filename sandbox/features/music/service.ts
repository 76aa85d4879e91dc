/*
 * Plays the part of the separate music service: it lists the songs of a playlist, opens a stream,
 * serves the sound and takes the report of how much was heard. Playlists and recordings are
 * indexed once at load, while listenings and rendered sound are kept per world. Opening a stream
 * records a session, and the later report must name that session and its song.
 */
import { randomUUID } from 'node:crypto';
import { file, keptFor, pathOf, Refusal, refuse, type Call, type PageCall, type World } from '../../kit';
import { albums } from './podcasts';
import { sides, type Recording } from './songs';
import { render } from './synth';

/** What the music service knows the app by. */
export const API_KEY = 'kelvo-on-tunevo';

/**
 * Mixtape sides keep their recordings under songs and albums under episodes, so the property that
 * exists tells them apart. Playlist ids must be unique across both, or the later list replaces the
 * earlier one.
 */
const playlists = new Map(
  [...sides, ...albums].map(list => [list.playlistId, 'songs' in list ? list.songs : list.episodes]),
);
const recordings = new Map([...playlists.values()].flat().map(recording => [recording.songId, recording]));

interface Listening {
  sessionId: string;
  songId: string;
  userId: string;
  /** In percent, once the app has told. */
  rate?: number;
}

/** Every stream that was handed out, the latest last. */
export const listeningsOf = keptFor((_: World): Listening[] => []);

/**
 * Rendered sound by song id, so that the many range requests of one playback share a single
 * rendering.
 */
const tapesOf = keptFor((_: World) => new Map<string, Buffer>());

const streams = `${pathOf('TUNEVO_URL')}/streams`;

function checkKey({ headers }: Call) {
  if (headers.apikey !== API_KEY) throw new Refusal(refuse('wrong apikey'));
}

/**
 * Throws instead of returning the refusal, so a caller can use it inline or, like songList, for
 * the check alone.
 */
const userOf = (id: string | undefined) => {
  if (!id) throw new Refusal(refuse('no such listener'));
  return id;
};

/**
 * An unknown playlist gives an empty list, not a refusal.
 */
export function songList(call: Call) {
  checkKey(call);
  userOf(call.query.userId);
  const songs = playlists.get(call.query.playlistId) ?? [];
  return {
    dataList: songs.map(({ songId, songName, albumName, artistName, seconds }) => ({
      songId,
      songName: call.inLanguage(...songName),
      albumName: call.inLanguage(...albumName),
      artistName,
      playtime: String(seconds),
    })),
  };
}

export function songStream(call: Call) {
  checkKey(call);
  const userId = userOf(call.query.L_UID);
  const song = recordings.get(call.query.songId);
  if (!song || !call.query.bitrate) return refuse('no such song');
  const sessionId = randomUUID();
  listeningsOf(call.world).push({ sessionId, songId: song.songId, userId });
  return {
    songId: song.songId,
    streamingUrl: `${call.origin}${streams}/${song.songId}.wav`,
    notifyUrl: `${call.origin}${streams}/${song.songId}/heard`,
    sessionId,
  };
}

/**
 * Accepts a report only when the session exists, the address belongs to that session's song and
 * the rate is above 0 and at most 100. A repeated report overwrites the earlier rate.
 */
export function songNotify(call: Call) {
  checkKey(call);
  const { sessionId, urlNotify, channelCd, listeningRate } = call.query;
  const listening = listeningsOf(call.world).find(entry => entry.sessionId === sessionId);
  const rate = Number(listeningRate);
  if (!listening || !urlNotify?.endsWith(`/${listening.songId}/heard`)) return refuse('no such session');
  // The range test is negated as a whole because a missing rate becomes NaN, which fails both
  // comparisons and is so refused.
  if (channelCd !== 'CH0025' || !(rate > 0 && rate <= 100)) return refuse('unreadable notification');
  listening.rate = rate;
  return { result: 'ok' };
}

function tapeOf(world: World, song: Recording) {
  const tapes = tapesOf(world);
  const tape = tapes.get(song.songId) ?? render(song);
  tapes.set(song.songId, tape);
  return tape;
}

/** In parts where they are asked for: without them a browser cannot seek. */
function play({ world, params, headers }: PageCall) {
  const song = recordings.get(params.file.replace('.wav', ''));
  if (!song) return file('text/plain', 'no such song', 404);
  const tape = tapeOf(world, song);
  // Matches a range with a start, such as bytes=200-299 or the open bytes=200-. Any other form
  // leaves from undefined and gets the whole recording.
  const [, from, to] = /^bytes=(\d+)-(\d*)/.exec(headers.range ?? '') ?? [];
  const reply = file('audio/wav', tape);
  reply.headers['Accept-Ranges'] = 'bytes';
  if (from === undefined) return reply;
  const start = Number(from);
  // The end is inclusive and capped at the last byte. For a tape of 1000 bytes, 200-5000 becomes
  // 200-999, and subarray needs the + 1 to return all 800 bytes.
  const end = Math.min(to ? Number(to) : tape.length, tape.length - 1);
  const part = file('audio/wav', tape.subarray(start, end + 1), 206);
  Object.assign(part.headers, { 'Accept-Ranges': 'bytes', 'Content-Range': `bytes ${start}-${end}/${tape.length}` });
  return part;
}

export const streamPages = { [`${streams}/:file`]: play };
