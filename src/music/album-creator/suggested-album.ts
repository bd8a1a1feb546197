import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { DISTRIBUTORS } from '../../data/distributors';
import { nextFormat } from '../catalog/next-format';
import { ownSongs } from '../catalog/ownership';
import { getProjectConstraints } from '../catalog/track-range';
import { waitingSongs } from '../release/waiting';
import { newDraft, type ProjectDraft } from './draft';
import { DISTRIBUTIONS, PROMO_CAMPAIGNS } from './plans.data';

/** A campaign may cost that part of what the player has. */
const PURSE = 10;
/** From so many streams on, a single that is on no album yet sells the next one. */
const HIT = 10_000_000;
/** What goes beyond that is lost. */
const MOST_FOR_CHARTS = 1_000_000;

/** The album that the songs of the vault could be now, the best of them in front. Null while they are too few. */
export function suggestedAlbum(): ProjectDraft | null {
  // One that was begun comes first.
  if (state.projectCreationDraft) return null;
  const waiting = waitingSongs();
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

/** Whoever has the most to say keeps the most, too. */
const BEST_KNOWN = DISTRIBUTORS.reduce((one, other) => (other.influence > one.influence ? other : one));

/** So many make the new song of an EP known. */
export const SINGLES_ON_EP = 2;

/** Singles that people know and that are on no album. */
export const knownSingles = (): Song[] =>
  ownSongs().filter((song) => isReleased(song) && !song.project && !song.originalId && song.streams > 0);

/** By its id. */
export const isKnownSingle = (id: number): boolean => knownSingles().some((song) => song.id === id);

/**
 * The same as an EP for the charts: its best song alone is new, and has nearly the whole launch to itself. Null while too
 * few singles are known.
 */
export function albumForCharts(album: ProjectDraft): ProjectDraft | null {
  const [best] = album.songs;
  const known = knownSingles().sort((one, other) => other.streams - one.streams);
  if (best === undefined || known.length < SINGLES_ON_EP) return null;
  const singles = known.slice(0, SINGLES_ON_EP).map(({ id }) => id);
  const title = album.albumType === 'EP' ? album.title : `${album.title} EP`;
  const purse = Math.floor(state.cash / PURSE);
  return {
    ...album,
    title,
    albumType: 'EP',
    songs: [best, ...singles],
    distributor: BEST_KNOWN.id,
    distribution: DISTRIBUTIONS.physical.cost <= purse ? 'physical' : album.distribution,
    // Whoever hears of it listens: beyond the largest campaign each dollar still helps a little.
    marketing: Math.max(album.marketing, Math.min(MOST_FOR_CHARTS, purse)),
  };
}

const bestFirst = (one: Song, other: Song): number => other.quality - one.quality;
