import { open } from '../../../core/page';
import type { ScheduledVideo } from '../../../core/record/catalogue';
import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { makeSong, type Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { chartCover } from '../../../data/pictures';
import { livingSong, projectWith } from '../../catalog/find';
import { projectAllTracks, tracksStillOn } from '../../catalog/tracks';

/** The fields that are already chosen when the video creator opens. */
export type VideoWish = Partial<Omit<ScheduledVideo, 'scheduledWeek' | 'cost'>>;

export function openVidTubeTeaserForSong(id: number): void {
  const song = livingSong(id);
  if (song) openTeaser(song);
}

export function openAlbumTeaserVideo(id: number): void {
  const album = projectWith(id);
  if (!album || isGone(album)) return;
  if (isReleased(album)) {
    throw new Refusal('Already released', 'Use the post-release album film tools instead.');
  }
  const tracks = tracksStillOn(album);
  if (tracks.length === 0) {
    throw new Refusal('No tracks', 'Add at least one song before creating an album teaser.');
  }
  const own = tracks.find(({ song, isReference }) => song && !isReference)?.song;
  openTeaser(own ?? standInFor(album), album);
}

/**
 * The video creator needs a song, but a compilation has none of its own. This makes a copy of its first track, without
 * figures. The copy never becomes part of the career.
 */
export function standInFor(album: Project): Song {
  const { song, title, quality, genre, artist, coverArt } = tracksStillOn(album)[0]!;
  return makeSong({
    title: title || 'Track 1',
    quality: quality || 55,
    genre,
    artist,
    coverArt: coverArt || album.coverArt,
    project: album.id,
    // Every teaser gets a new copy, so only the album knows how many there have been.
    videoTeaserCount: album.albumTeaserCount,
    sourceTrackId: song?.id ?? `compilation_teaser_${album.id}_0`,
    isCompilationTeaserProxy: true,
  });
}

function openTeaser(song: Song, album?: Project): void {
  const sleeve = album ?? projectWith(song.project ?? '');
  const instead = sleeve && (sleeve.coverArt || projectAllTracks(sleeve, [])[0]?.coverArt);
  open('openFullVideoCreator', {
    songId: song.isCompilationTeaserProxy ? null : song.id,
    projectId: album?.id ?? null,
    type: 'teaser',
    cover: song.coverArt || instead || chartCover(1),
    concept: 'Narrative',
  });
}
