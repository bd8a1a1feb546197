import type { Price } from '../../../common/price';
import { chance } from '../../../core/chance';
import { orZero } from '../../../core/numbers';
import type { LabelMate } from '../../../core/record/business';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { relationWith } from '../standing';
import { generateJointAlbumName } from './titles';

/** The price of a record with label mates, and its effect on the day of the recording. */
export interface Terms {
  kind: 'song' | 'album' | 'compilation';
  /** Positions of the chosen artists in the list of label mates. */
  mates: readonly number[];
  price: Price & { cash: number };
  buzz: number;
  /** Additional quality points for the song. */
  quality: number;
  tracks: number;
  /** The label's idea for the title of a compilation. */
  title?: string;
}

/** The relationship that is needed for each kind of record. */
export const LEAST_RELATION = { song: 30, album: 60, compilation: 40 } as const;
export const MOST_TRACKS = 14;

const NO_FEE = ['Insufficient Funds', 'Cannot cover the broker fee.'] as const;

/** The price and effect of a song with a label mate. The label takes a fee for it. */
export function featureTerms(place: number): Terms {
  const mate = askedMate(place);
  const { tier } = state.label;
  if (relationWith(mate) < LEAST_RELATION.song) {
    throw new Refusal('Declined', sentence`${mate.name} won't collaborate at this relationship level.`);
  }
  return {
    kind: 'song',
    mates: [place],
    price: {
      cash: Math.floor(3.2 * tier * mate.buzz),
      bookedAs: 'Song Guest',
      of: mate.name,
      tooPoor: NO_FEE,
    },
    buzz: Math.floor((mate.buzz || 100) * 0.12) + Math.floor((state.buzz || 100) * 0.05),
    quality: Math.floor(relationWith(mate) / 10) + 2 * tier,
    tracks: 1,
  };
}

export function jointAlbumTerms(place: number): Terms {
  const mate = askedMate(place);
  const relation = relationWith(mate);
  if (relation < LEAST_RELATION.album) {
    throw new Refusal('Declined', sentence`${mate.name} requires 60+ relationship for a joint album.`);
  }
  const tracks = 8 + Math.floor(relation / 20);
  return {
    kind: 'album',
    mates: [place],
    price: {
      cash: Math.floor(10 * state.label.tier * mate.buzz),
      bookedAs: 'Album Production',
      of: mate.name,
      tooPoor: NO_FEE,
    },
    buzz: Math.floor((mate.buzz + orZero(state.buzz)) * 0.18),
    quality: 0,
    tracks,
  };
}

function askedMate(place: number): LabelMate {
  const mate = state.label.signed ? state.label.mates[place] : undefined;
  if (!mate) throw new Refusal('Declined', 'This artist is no longer on your roster.');
  return mate;
}

/** The chance in percent that a label mate joins a compilation. */
const joiningOdds = (relation: number): number =>
  relation < LEAST_RELATION.compilation ? 0 : 0.9 * relation + 10;

/** Asks all label mates to join a compilation. The result is random, and there may be none. */
export function proposeCompilation(): Terms {
  const { label, buzz, name } = state;
  const { mates: roster, tier } = label;
  if (roster.length < 2) {
    throw new Refusal('Not Enough Artists', 'Need at least 2 other artists on the roster.');
  }
  const mates = roster.flatMap((mate, place) => (chance(joiningOdds(relationWith(mate)) / 100) ? place : []));
  const joining = mates.map((place) => roster[place]!);
  const tracks = 2 * (joining.length + 1);
  return {
    kind: 'compilation',
    mates,
    title: generateJointAlbumName(name, joining.map((mate) => mate.name).join(' & ')),
    price: {
      cash: tracks * 8_000 * tier,
      bookedAs: 'Album Production',
      of: label.name,
      tooPoor: ['Insufficient Funds', 'Cannot cover production cost.'],
    },
    buzz: Math.floor(joining.reduce((sum, mate) => sum + mate.buzz, orZero(buzz)) * 0.12),
    quality: 0,
    tracks,
  };
}
