import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { unfinished } from '../../../core/unfinished';
import { chartCover } from '../../../data/pictures';
import { VIDEO_FORMATS, type VideoFormatKey, videoFormat } from '../../../data/video-formats';
import { projectWith, songWith } from '../../../music/catalog/find';
import { isFilmed } from '../../../music/catalog/song-videos';
import type { VideoWish } from '../../../music/promotion/campaigns/teaser';
import { PLAIN } from './plan';
import type { VideoOrder } from './publish';
import { songWorthFilming } from './worth-filming';

/** What the player is making. */
export interface VideoDraft extends VideoOrder {
  /** Of the creator, from 1. */
  step: number;
}

/** What each step of the creator is about. */
export interface StepProps {
  video: VideoDraft;
  song: Song;
}

const BLANK: VideoDraft = { ...PLAIN, step: 1, songId: null, projectId: null, scheduledWeek: null };

const coverFor = (song: Song): string =>
  song.coverArt || projectWith(song.project ?? '')?.coverArt || chartCover(1);

const ofFormat = (type: string): Pick<VideoDraft, 'type' | 'durationSeconds'> => ({
  type,
  durationSeconds: videoFormat(type)?.runtime ?? PLAIN.durationSeconds,
});

/** Whoever has only looked around loses nothing. */
function isBegun(video: VideoDraft): boolean {
  const { songId, title, desc, cover, step, directorTier, quality, premiere, adBudget } = video;
  const song = songId === null ? undefined : songWith(songId);
  const hasOwnCover = song !== undefined && cover !== coverFor(song);
  const isPlain = directorTier === PLAIN.directorTier && quality === PLAIN.quality && !premiere && !adBudget;
  return title.trim() !== '' || desc.trim() !== '' || hasOwnCover || step > 2 || !isPlain;
}

export const draft = unfinished<VideoDraft>('video', isBegun, {
  least: BLANK,
  aboutSong: (video) => (video.songId === null ? null : video),
  complete(video) {
    if (!videoFormat(String(video.type))) Object.assign(video, ofFormat('vlog'));
  },
});

/** Songs that a video can be made for, as the career lists them. */
export const songsToFilm = (): Song[] =>
  state.songs.filter((song) => !isGone(song) && !song.isFeature && !song.isCompilationTeaserProxy);

/** What nobody can hear yet can only be shown in passing. */
export const isTooEarly = (song: Song, format: VideoFormatKey): boolean =>
  !isReleased(song) && !videoFormat(format)?.isAhead;

const FORMATS = Object.keys(VIDEO_FORMATS) as VideoFormatKey[];
const isOpen = (song: Song, format: VideoFormatKey): boolean =>
  !isTooEarly(song, format) && !isFilmed(song, format);

/** What is free comes first, until the ads on a music video pay for it. */
function formatFor(song: Song): VideoFormatKey {
  if (song === songWorthFilming()) return 'music_video';
  const free = isReleased(song) ? (['vlog', 'bts'] as const) : (['teaser', 'vlog', 'bts'] as const);
  return [...free, ...FORMATS].find((format) => isOpen(song, format)) ?? free[0];
}

/** A new one, as somebody else in the game wants it, or as it is best to begin with. */
export function newVideo(wish: VideoWish): VideoDraft {
  if (wish.songId === null) return { ...BLANK, ...ofFormat(wish.type ?? 'teaser'), ...wish } as VideoDraft;
  const wished = wish.type as VideoFormatKey | undefined;
  const song = songWith(wish.songId ?? '') ?? songWorthFilming() ?? songWithout(wished);
  // One more teaser makes people wait a little more. Of everything else a song has one.
  const isFree = wished && (isOpen(song, wished) || (wished === 'teaser' && !isReleased(song)));
  const type = isFree ? wished : formatFor(song);
  return { ...BLANK, cover: coverFor(song), ...wish, ...ofFormat(type), songId: song.id } as VideoDraft;
}

/** The first song that can still have such a video. */
function songWithout(format?: VideoFormatKey): Song {
  const songs = songsToFilm();
  return songs.find((song) => !format || isOpen(song, format)) ?? songs[0]!;
}

export const setFormat = (type: VideoFormatKey): void => draft.change(ofFormat(type));

/** Another song brings its own cover, unless the player has chosen one. It needs a kind of video that it can have. */
export function setSong(song: Song): void {
  const video = draft.value;
  if (!video) return;
  const before = video.songId === null ? undefined : songWith(video.songId);
  const isItsCover = !video.cover || (before && video.cover === coverFor(before));
  const type = video.type as VideoFormatKey;
  const isOnAlbum = video.projectId !== null && song.project === video.projectId;
  draft.change({
    songId: song.id,
    projectId: isOnAlbum ? video.projectId : null,
    ...(isItsCover && { cover: coverFor(song) }),
    ...(isOpen(song, type) ? {} : ofFormat(formatFor(song))),
  });
}
