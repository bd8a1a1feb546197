import { uniform } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { COLLAB_ROSTER, type RosterTier } from '../../data/collab-roster.data';
import { identityKey } from './artist-name';
import { collabName } from './collab-names';
import { readNpcEdits } from './edits';
import { FAKE_ARTISTS } from './pool';
import { npcGenre } from './profile';

/** An artist who can be booked for a feature, and their conditions. */
export interface CollabCandidate {
  name: string;
  /** The real name, under which the player's own name for the artist is stored. */
  origName: string;
  price: number;
  /** With less buzz than this, the artist doesn't answer. */
  requiredBuzz: number;
  tier: RosterTier;
  genre: string;
  /** The basic chance that the artist agrees. */
  willingness: number;
  source: 'roster' | 'chart' | 'pool';
  pic: string | null;
}

/** From the smallest artists to the biggest. `below` is the buzz up to which a charting artist belongs to this tier. */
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
 * Everybody who can be booked, without repeats: first the booking agency's roster, then artists from the charts, then
 * other known names. Artists from the charts ask for a new fee every time.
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

  const roster = booked().filter(({ origName }) => !byPerson.get(identityKey(origName))?.deleted);
  const sources = [...roster, ...CHART_DATA.artists.filter(isSomebodyElse).map(charting), ...known()];
  const everybody = firstOfEach(sources, ({ origName }) => origName);
  return firstOfEach(everybody.map(renamed), ({ name }) => name);
}

function firstOfEach(list: readonly CollabCandidate[], nameOf: (candidate: CollabCandidate) => string) {
  // The player can't book themselves.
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
    genre: npcGenre(name),
    willingness: Math.max(0.1, 0.9 - known / 3_000),
    source: 'chart',
    pic: pic || null,
  };
}

/** The conditions of artists about whom only the name is known. */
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
    genre: npcGenre(name),
    willingness: 0.7,
    source: 'pool',
    pic: null,
  }));
