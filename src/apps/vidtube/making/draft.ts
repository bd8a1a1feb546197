import { canComeOut, isReleased } from '../../../core/record/is-it-out';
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

/** A video that is being made. Stored in the career, so it survives when the phone closes the game. */
export interface VideoDraft extends VideoOrder {
  /** The current step of the video creator, from 1. */
  step: number;
}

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

/** Whether the player would miss this video. If they have only looked around, it is replaced without a question. */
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

/** The songs that a video can be made for. Leaves out vinyl exclusives, because a teaser can't lead to them. */
export const songsToFilm = (): Song[] =>
  state.songs.filter(
    (song) => (isReleased(song) || canComeOut(song)) && !song.isFeature && !song.isCompilationTeaserProxy,
  );

/** Unreleased songs can only have teasers and the like. */
export const isTooEarly = (song: Song, format: VideoFormatKey): boolean =>
  !isReleased(song) && !videoFormat(format)?.isAhead;

const FORMATS = Object.keys(VIDEO_FORMATS) as VideoFormatKey[];
const isOpen = (song: Song, format: VideoFormatKey): boolean =>
  !isTooEarly(song, format) && !isFilmed(song, format);

/** Proposes a music video only if ads are likely to pay for it, and otherwise something free. */
function formatFor(song: Song): VideoFormatKey {
  if (song === songWorthFilming()) return 'music_video';
  const free = isReleased(song) ? (['vlog', 'bts'] as const) : (['teaser', 'vlog', 'bts'] as const);
  return [...free, ...FORMATS].find((format) => isOpen(song, format)) ?? free[0];
}

/** A new video with the wished fields. For the others, it takes what suits the player best. */
export function newVideo(wish: VideoWish): VideoDraft {
  if (wish.songId === null) return { ...BLANK, ...ofFormat(wish.type ?? 'teaser'), ...wish } as VideoDraft;
  const wished = wish.type as VideoFormatKey | undefined;
  const song = songWith(wish.songId ?? '') ?? songWorthFilming() ?? songWithout(wished);
  // A song can have several teasers before its release, but only one video of any other format.
  const isFree = wished && (isOpen(song, wished) || (wished === 'teaser' && !isReleased(song)));
  const type = isFree ? wished : formatFor(song);
  return { ...BLANK, cover: coverFor(song), ...wish, ...ofFormat(type), songId: song.id } as VideoDraft;
}

/** The first song that doesn't have a video of this format yet. */
function songWithout(format?: VideoFormatKey): Song {
  const songs = songsToFilm();
  return songs.find((song) => !format || isOpen(song, format)) ?? songs[0]!;
}

export const setFormat = (type: VideoFormatKey): void => draft.change(ofFormat(type));

/**
 * Changes the song of the video, and with it the thumbnail, unless the player has chosen their own. If the new song
 * can't have this format, another one is proposed.
 */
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
