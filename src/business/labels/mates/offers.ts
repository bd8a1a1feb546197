import type { Price } from '../../../common/price';
import { chance } from '../../../core/chance';
import { orZero } from '../../../core/numbers';
import type { LabelMate } from '../../../core/record/business';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { STUDIO_TIME } from '../../../music/studio/receipt';
import { relationWith } from '../standing';
import { generateJointAlbumName } from './titles';
import { refuseSecondAlbum, refuseWhileListening } from './unanswered';

/** What making music with label mates costs, and what it brings on the day it is recorded. */
export interface Terms {
  kind: 'song' | 'album' | 'compilation';
  /** Their places on the roster. */
  mates: readonly number[];
  price: Price & { cash: number };
  buzz: number;
  /** Points that it adds to the song. */
  quality: number;
  tracks: number;
}

/** How well one has to get on with somebody for them to say yes. */
export const LEAST_RELATION = { song: 30, album: 60, compilation: 40 } as const;
export const MOST_TRACKS = 14;

const tooPoor = (what: string) => ['Insufficient Funds', `Cannot cover ${what}.`] as const;

/**
 * The talk about a record that is made together. Its guests bring no more than they have: otherwise a star would grow by
 * a fifth with every one of them, as often as they like.
 */
const talkAbout = (talk: number, guests: readonly LabelMate[]): number =>
  Math.min(
    talk,
    guests.reduce((sum, { buzz }) => sum + (buzz || 100), 0),
  );

/** The label brings the two together, and is paid for it. */
export function featureTerms(place: number): Terms {
  const mate = askedMate(place);
  const { tier } = state.label;
  if (relationWith(mate) < LEAST_RELATION.song) {
    throw new Refusal('Declined', sentence`${mate.name} won't collaborate at this relationship level.`);
  }
  refuseWhileListening(mate.name);
  return {
    kind: 'song',
    mates: [place],
    price: {
      cash: Math.floor(3.2 * tier * mate.buzz),
      bookedAs: 'Song Guest',
      of: mate.name,
      activity: 'studio',
      tooPoor: tooPoor('the broker fee'),
    },
    buzz: talkAbout(Math.floor((mate.buzz || 100) * 0.12) + Math.floor((state.buzz || 100) * 0.05), [mate]),
    quality: Math.floor(relationWith(mate) / 10) + 2 * tier,
    tracks: 1,
  };
}

/** The label charges for the name of its artist, but never less than the studio takes for as many songs. */
export const albumCost = (charge: number, tracks: number): number => Math.max(charge, tracks * STUDIO_TIME);

export function jointAlbumTerms(place: number): Terms {
  const mate = askedMate(place);
  const relation = relationWith(mate);
  if (relation < LEAST_RELATION.album) {
    throw new Refusal('Declined', sentence`${mate.name} requires 60+ relationship for a joint album.`);
  }
  refuseWhileListening(mate.name);
  refuseSecondAlbum();
  const tracks = 8 + Math.floor(relation / 20);
  return {
    kind: 'album',
    mates: [place],
    price: {
      cash: albumCost(Math.floor(10 * state.label.tier * mate.buzz), tracks),
      bookedAs: 'Album Production',
      of: mate.name,
      activity: 'studio',
      tooPoor: tooPoor('the broker fee'),
    },
    buzz: talkAbout(Math.floor((mate.buzz + orZero(state.buzz)) * 0.18), [mate]),
    quality: 0,
    tracks,
  };
}

function askedMate(place: number): LabelMate {
  const mate = state.label.signed ? state.label.mates[place] : undefined;
  if (!mate) throw new Refusal('Declined', 'This artist is not on your roster any more.');
  return mate;
}

/** How likely somebody is to join an album of the whole label, in percent. */
const joiningOdds = (relation: number): number =>
  relation < LEAST_RELATION.compilation ? 0 : 0.9 * relation + 10;

export interface Proposal extends Terms {
  title: string;
}

/** Everybody on the roster decides anew. Nobody may be in. */
export function proposeCompilation(): Proposal {
  const { label, buzz, name } = state;
  const { mates: roster, tier } = label;
  if (roster.length < 2) {
    throw new Refusal('Not Enough Artists', 'Need at least 2 other artists on the roster.');
  }
  refuseSecondAlbum();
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
      activity: 'studio',
      tooPoor: tooPoor('production cost'),
    },
    buzz: talkAbout(Math.floor(joining.reduce((sum, mate) => sum + mate.buzz, orZero(buzz)) * 0.12), joining),
    quality: 0,
    tracks,
  };
}
