import { inWork } from '../../../core/in-work';
import { isAhead, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { type VideoFormatKey, videoFormat } from '../../../data/video-formats';
import { songWith } from '../../../music/catalog/find';
import type { VideoWish } from '../../../music/promotion/campaigns/teaser';
import { PLAIN } from './plan';
import type { VideoOrder } from './publish';

/** A video that is being made. */
export interface VideoDraft extends VideoOrder {
  /** The current step of the video creator, from 1. */
  step: number;
}

export interface StepProps {
  video: VideoDraft;
  song: Song;
}

const BLANK: VideoDraft = { ...PLAIN, step: 1, songId: null, projectId: null, scheduledWeek: null };

const ofFormat = (type: string): Pick<VideoDraft, 'type' | 'durationSeconds'> => ({
  type,
  durationSeconds: videoFormat(type)?.runtime ?? PLAIN.durationSeconds,
});

export const draft = inWork<VideoDraft>();

/** The songs that a video can be made for. */
export const songsToFilm = (): Song[] =>
  state.songs.filter(
    (song) => (isReleased(song) || isAhead(song)) && !song.isFeature && !song.isCompilationTeaserProxy,
  );

/** Unreleased songs can only have teasers and the like. */
export const isTooEarly = (song: Song, format: VideoFormatKey): boolean =>
  !isReleased(song) && !videoFormat(format)?.isAhead;

/** Begins as an official music video, or as a teaser if the song isn't out yet. */
const formatFor = (song: Song, wished = PLAIN.type): string =>
  isTooEarly(song, wished as VideoFormatKey) ? 'teaser' : wished;

/** A new video with the wished fields. Without a song, it's for the first one. */
export function newVideo(wish: VideoWish): VideoDraft {
  if (wish.songId === null) return { ...BLANK, ...ofFormat(wish.type ?? 'teaser'), ...wish } as VideoDraft;
  const song = songWith(wish.songId ?? '') ?? songsToFilm()[0]!;
  const type = formatFor(song, wish.type);
  return { ...BLANK, ...wish, ...ofFormat(type), songId: song.id } as VideoDraft;
}

export const setFormat = (type: VideoFormatKey): void => draft.change(ofFormat(type));

/** Changes the song of the video. If the new song can't have this format yet, it becomes a teaser. */
export function setSong(song: Song): void {
  const video = draft.value;
  if (!video) return;
  const type = video.type as VideoFormatKey;
  draft.change({
    songId: song.id,
    ...(isTooEarly(song, type) && ofFormat('teaser')),
  });
}
