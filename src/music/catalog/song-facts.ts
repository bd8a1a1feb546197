/**
 * All music apps ask the same functions about a song, so that they agree: `songArtists` says who is on it, and
 * `titleWithGuests` the same with its title; `playsOfSong` how often one service has played it, and `playedAround` what
 * comes before and after it. `playingOrder` lists an album as listeners find it.
 * `reviewOf` says what critics wrote about a work, and `starsOf` what fans think of it.
 */

import { creditName, creditNames, featuredOn } from '../../common/credits';
import { isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { projectWith } from './find';
import { goneLabel } from './gone';
import { isLedByPlayer } from './ownership';

export const albumOf = (song: Song): Project | undefined =>
  song.project === null ? undefined : projectWith(song.project);

/** The state of a song as text. */
export function statusLabel(song: Song): string {
  if (isReleased(song)) return 'Released';
  const gone = goneLabel(song);
  if (gone) return gone;
  if (song.physicalOnly) {
    return song.physicalReleaseStatus === 'scheduled' ? 'Vinyl scheduled' : 'Vinyl exclusive';
  }
  return isScheduled(song) ? inSense('Scheduled', 'one song') : 'In the vault';
}

/** What lists of the player's songs mark as a hit, whatever became of it. `cameOutAsHit` also counts mega hits. */
export const isHit = ({ releaseEvent }: Song): boolean => releaseEvent === 'hit';

/** The main artist. On guest features this isn't the player. */
export const artistOf = (song: Song): string =>
  isLedByPlayer(song) ? state.name : song.mainArtist || song.artist;

/** All guests in one text. */
export const guestLine = (song: Song): string => featuredOn(song).join(', ');

export const writersOf = (song: Song): string => creditNames(song.writerCredits).join(', ') || artistOf(song);

export const producersOf = (song: Song): string =>
  creditNames(song.producerCredits).join(', ') || creditName(song.producer);
