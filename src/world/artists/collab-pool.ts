import { uniform } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { COLLAB_ROSTER, type RosterTier } from '../../data/collab-roster.data';
import { identityKey } from './artist-name';
import { collabName } from './collab-names';
import { readNpcEdits } from './edits';
import { stockFace } from './faces';
import { FAKE_ARTISTS } from './pool';

/** An artist who can be asked for a feature, and on what terms. */
export interface CollabCandidate {
  name: string;
  /** By which the player's own name for them is kept. */
  origName: string;
  price: number;
  /** Below it the artist doesn't answer. */
  requiredBuzz: number;
  tier: RosterTier;
  genre: string;
  /** The chance of a yes, before anything else counts. */
  willingness: number;
  source: 'roster' | 'chart' | 'pool';
  pic: string | null;
}

/** From the bottom of the ladder to its top, with the buzz at which a charting artist stands above the rung. */
const LADDER: readonly (readonly [tier: RosterTier, below: number])[] = [
  ['Bedroom', 20],
  ['Street', 80],
  ['Rising', 200],
  ['Global Star', 500],
  ['Superstar', 1_000],
  ['Legend', 2_000],
  ['Iconic', Number.POSITIVE_INFINITY],
];
export const COLLAB_TIERS = LADDER.map(([tier]) => tier);

/**
 * Everybody who can be asked, each once: the booking agency's roster, then the charts, then the names that the industry
 * knows. Artists of the charts name a new fee every time.
 */
export function buildFullCollabPool(): CollabCandidate[] {
  const { byPerson, byName } = readNpcEdits();
  const editOf = (name: string) => {
    const key = identityKey(name);
    return [byPerson.get(key), byName.get(key)].find((edit) => edit?.name && !edit.deleted);
  };
  const renamed = (candidate: CollabCandidate): CollabCandidate => {
    const own = collabName(candidate.origName);
    const edit = editOf(candidate.origName) ?? editOf(own);
    const pic = edit?.pic ?? edit?.obj?.pic ?? candidate.pic;
    return { ...candidate, name: edit?.name ?? own, pic };
  };

  // Whoever is on the charts has the same face here.
  const faces = new Map(CHART_DATA.artists.map(({ name, pic }) => [identityKey(name), pic]));
  const withFace = (candidate: CollabCandidate): CollabCandidate => ({
    ...candidate,
    pic: candidate.pic || faces.get(identityKey(candidate.name)) || stockFace(candidate.name),
  });

  const roster = booked().filter(({ origName }) => !byPerson.get(identityKey(origName))?.deleted);
  const sources = [...roster, ...CHART_DATA.artists.filter(isSomebodyElse).map(charting), ...known()];
  const everybody = firstOfEach(sources, ({ origName }) => origName);
  return firstOfEach(everybody.map(withFace).map(renamed), ({ name }) => name);
}

function firstOfEach(list: readonly CollabCandidate[], nameOf: (candidate: CollabCandidate) => string) {
  // Nobody sings along with themselves.
  const seen = new Set([identityKey(state.name)]);
  return list.filter((candidate) => {
    const key = identityKey(nameOf(candidate));
    return !seen.has(key) && seen.add(key);
  });
}

const booked = (): CollabCandidate[] =>
  COLLAB_ROSTER.map(({ name, buzz, ...terms }) => ({
    name,
    origName: name,
    requiredBuzz: buzz,
    ...terms,
    source: 'roster',
    pic: null,
  }));

const isSomebodyElse = ({ isPlayer, name }: ChartArtist): boolean => !isPlayer && Boolean(name);

function charting({ name, buzz, pic }: ChartArtist): CollabCandidate {
  const known = buzz || 100;
  return {
    name,
    origName: name,
    price: Math.floor(known * uniform(800, 1_000)),
    requiredBuzz: Math.floor(0.4 * known),
    tier: LADDER.find(([, below]) => known < below)![0],
    genre: 'Various',
    willingness: Math.max(0.1, 0.9 - known / 3_000),
    source: 'chart',
    pic: pic || null,
  };
}

/** What is asked by artists of whom only the name is known. */
const USUAL_TERMS = [
  { tier: 'Street', price: 12_000, requiredBuzz: 10 },
  { tier: 'Rising', price: 70_000, requiredBuzz: 38 },
  { tier: 'Global Star', price: 300_000, requiredBuzz: 86 },
  { tier: 'Superstar', price: 1_200_000, requiredBuzz: 240 },
] as const;

const known = (): CollabCandidate[] =>
  FAKE_ARTISTS.map((name, place) => ({
    name,
    origName: name,
    ...USUAL_TERMS[place % USUAL_TERMS.length]!,
    genre: 'Various',
    willingness: 0.7,
    source: 'pool',
    pic: null,
  }));
