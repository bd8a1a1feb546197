import type { StrengthProfile } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import type { CollabEntry } from '../../core/record/song-credits';
import { isSameGenre, usualGenre } from '../../data/genres';
import { songWith } from '../catalog/find';
import { meanQuality } from '../catalog/song-totals';
import { getProjectConstraints } from '../catalog/track-range';
import { guestsOf } from '../catalog/works/song-guests';
import type { ProjectDraft } from './draft';
import { GENRE_FAMILIES } from './genres.data';
import { pickedSongs } from './picks';

/**
 * The strength of the album so far. The total is made from the rounded parts, so that it matches what the player sees.
 */
export function calculateAlbumStrength(album: ProjectDraft): StrengthProfile {
  const songs = pickedSongs(album);
  const parts = {
    averageQuality: meanQuality(songs),
    cohesion: Math.round(mean(songs.map((song) => (isOfGenre(song, album.genre) ? 100 : 48)))),
    leadSingle: leadStrength(album.leadSingleId),
    featureStrength: featureStrength(songs),
    trackBalance: trackBalance(songs.length, album.albumType),
    budgetBoost: Math.min(10, Math.round(Math.log10(album.recordingBudget + 1) * 1.8)),
  };
  // Counts in hundredths, to avoid rounding errors with halves.
  const hundredths =
    45 * parts.averageQuality +
    22 * parts.cohesion +
    15 * parts.leadSingle +
    8 * parts.featureStrength +
    10 * parts.trackBalance +
    100 * parts.budgetBoost;
  return { strength: Math.min(100, Math.max(1, Math.round(hundredths / 100))), ...parts };
}

const mean = (figures: readonly number[]): number =>
  figures.length > 0 ? figures.reduce((sum, figure) => sum + figure, 0) / figures.length : 0;

const logOf = (figure: number): number => Math.log10(Math.max(1, figure));

function isOfGenre({ genre, genres }: Song, albumGenre: string): boolean {
  const wanted = usualGenre(albumGenre).toLowerCase();
  const fitting = Object.hasOwn(GENRE_FAMILIES, wanted) ? GENRE_FAMILIES[wanted]! : [wanted];
  return [genre, ...genres].some((name) => fitting.some((each) => isSameGenre(each, name)));
}

function leadStrength(id: number | null): number {
  const lead = id === null ? undefined : songWith(id);
  if (!lead) return 0;
  const heard = Math.min(100, logOf(lead.streams) * 13);
  const heardNow = Math.min(100, logOf(lead.weeklyStreams) * 15);
  return Math.round(lead.quality * 0.6 + heard * 0.25 + heardNow * 0.15);
}

/** Expensive guests are well known. If hardly a song is by the artist alone, the album loses points. */
function featureStrength(songs: readonly Song[]): number {
  if (songs.length === 0) return 0;
  const guests = songs.flatMap(guestsOf);
  const fees = guests.map(({ price, cost }: Partial<CollabEntry>) => price || cost || 1_000);
  const known = mean(fees.map((fee) => Math.min(100, 45 + logOf(fee) * 10)));
  return Math.round(known * (fees.length / songs.length > 0.7 ? 0.8 : 1));
}

/** Best if the number of tracks is in the middle of what the format allows. */
function trackBalance(tracks: number, albumType: string): number {
  const { min, max } = getProjectConstraints(albumType);
  if (tracks < min || tracks > max) return 0;
  const ideal = Math.round((min + max) / 2);
  return Math.max(55, 100 - Math.abs(tracks - ideal) * 8);
}
