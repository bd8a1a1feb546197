import { open } from '../../../core/page';
import type { ScheduledVideo } from '../../../core/record/catalogue';
import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { makeSong, type Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { chartCover } from '../../../data/pictures';
import { livingSong, projectWith } from '../../catalog/find';
import { projectAllTracks, tracksToHear } from '../../catalog/tracks';

/** What the video creator begins with. */
export interface VideoPlan extends Omit<ScheduledVideo, 'scheduledWeek'> {
  /**
   * The song it is for, where that is no song of the career: a track that an album only lists. It joins the career with
   * a video that is scheduled, and not before.
   */
  standIn?: Song;
}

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
  const tracks = tracksToHear(album);
  if (tracks.length === 0) {
    throw new Refusal('No tracks', 'Add at least one song before creating an album teaser.');
  }
  const own = tracks.find(({ song, isReference }) => song && !isReference)?.song;
  if (own) openTeaser(own, album);
  else {
    const standIn = standInFor(album);
    openTeaser(standIn, album, { standIn });
  }
}

/** A copy of what leads an album without songs of its own. Nobody has heard the copy: it starts without figures. */
function standInFor(album: Project): Song {
  const { song, title, quality, genre, artist, coverArt } = tracksToHear(album)[0]!;
  return makeSong({
    title: title || 'Track 1',
    quality: quality || 55,
    genre,
    artist,
    coverArt: coverArt || album.coverArt,
    project: album.id,
    sourceTrackId: song?.id ?? `compilation_teaser_${album.id}_0`,
    isCompilationTeaserProxy: true,
  });
}

function openTeaser(song: Song, album?: Project, more: Partial<VideoPlan> = {}): void {
  const sleeve = album ?? projectWith(song.project ?? '');
  const instead = sleeve && (sleeve.coverArt || projectAllTracks(sleeve, [])[0]?.coverArt);
  open('openFullVideoCreator', {
    songId: song.id,
    projectId: album?.id ?? null,
    type: 'teaser',
    durationSeconds: 20,
    quality: 'Medium',
    title: '',
    desc: '',
    cover: song.coverArt || instead || chartCover(1),
    concept: 'Narrative',
    location: 'Studio',
    directorTier: 'DIY',
    monetization: true,
    premiere: false,
    adBudget: 0,
    ...more,
  });
}
