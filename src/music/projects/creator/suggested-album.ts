import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { waitingSongs } from '../../release/waiting';
import { nextFormat } from '../next-format';
import { getProjectConstraints } from '../track-range';
import { newDraft, type ProjectDraft } from './draft';
import { PROMO_CAMPAIGNS } from './plans.data';

/** A campaign may cost that part of what the player has. */
const PURSE = 10;

/** The album that the songs of the vault could be now, the best of them in front. Null while they are too few. */
export function suggestedAlbum(): ProjectDraft | null {
  // One that was begun comes first.
  if (state.projectCreationDraft) return null;
  const waiting = waitingSongs();
  const albumType = ['Studio Album', nextFormat()].find(
    (type) => waiting.length >= getProjectConstraints(type).min,
  );
  if (!albumType) return null;
  const songs = waiting.sort(bestFirst).slice(0, getProjectConstraints(albumType).max);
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

const bestFirst = (one: Song, other: Song): number => other.quality - one.quality;
