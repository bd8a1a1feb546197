import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { usesUnclearedSample } from '../catalog/gone';
import { ownSongs } from '../catalog/ownership';
import { getProjectConstraints } from '../catalog/track-range';
import { nextFormat } from '../release/next-format';
import { waitingSongs } from '../release/waiting';
import { newDraft, type ProjectDraft } from './draft';
import { PROMO_CAMPAIGNS } from './plans.data';

/** A campaign may cost up to a tenth of the player's money. */
const PURSE = 10;
/** A single with this many streams that is on no album yet helps to sell the next one. */
const HIT = 10_000_000;

/** The best album that can be made from unreleased songs now, best song first. Null if there are too few songs. */
export function suggestedAlbum(): ProjectDraft | null {
  // The player is already working on an album.
  if (state.projectCreationDraft) return null;
  // A song that is taken down would leave a gap.
  const waiting = waitingSongs().filter((song) => !usesUnclearedSample(song));
  const albumType = ['Studio Album', nextFormat()].find(
    (type) => waiting.length >= getProjectConstraints(type).min,
  );
  if (!albumType) return null;
  const { max } = getProjectConstraints(albumType);
  const hits = knownSingles().filter(({ streams }) => streams >= HIT);
  const singles = hits.slice(0, SINGLES_ON_EP);
  const songs = [...waiting.sort(bestFirst).slice(0, max - singles.length), ...singles];
  const lead = songs[0]!;
  return {
    ...newDraft(),
    title: albumType === 'EP' ? `${lead.title} EP` : lead.title,
    cover: lead.coverArt,
    albumType,
    genre: lead.genre,
    songs: songs.map(({ id }) => id),
    leadSingleId: lead.id,
    releaseStrategy: 'surprise',
    marketing: PROMO_CAMPAIGNS.findLast(({ amount }) => amount <= state.cash / PURSE)?.amount ?? 0,
  };
}

/** The number of known singles on an EP besides its new song. */
export const SINGLES_ON_EP = 2;

/** Successful singles that are on no album. */
export const knownSingles = (): Song[] =>
  ownSongs().filter((song) => isReleased(song) && !song.project && !song.originalId && song.streams > 0);

export const isKnownSingle = (id: number): boolean => knownSingles().some((song) => song.id === id);

const bestFirst = (one: Song, other: Song): number => other.quality - one.quality;
