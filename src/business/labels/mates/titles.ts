import { pick } from '../../../core/chance';

const MOODS = ['Golden', 'Silent', 'Broken', 'Last', 'Dark', 'Real', 'Heavy', 'Saint'];
const THINGS = ['Roads', 'Feelings', 'Era', 'Wave', 'Side', 'Zone', 'Mode', 'Life', 'Night'];

/** Words for suggested song titles. */
const WORDS = {
  feature: { first: [...MOODS, 'Invisible', 'Ace'], second: [...THINGS, 'Kid'] },
  album: { first: [...MOODS, 'Invisible', 'Neon'], second: [...THINGS, 'Run'] },
  compilation: { first: [...MOODS, 'Neon', 'Cold'], second: [...THINGS, 'Run'] },
};

const word = (list: readonly string[]): string => pick(list) ?? '';

/** The first word of a name. */
export const shortName = (name: string): string => name.split(' ')[0] ?? '';

/** A title for a song with a label mate. */
export function generateCollabTitle(mate: string): string {
  const [first, second] = [word(WORDS.feature.first), word(WORDS.feature.second)];
  const short = shortName(mate) || 'Various';
  return word([
    `${first} ${second} (feat. ${short})`,
    `${first} (ft. ${short})`,
    `${second} w/ ${short}`,
    `${first} ${second} — ${short} Edition`,
  ]);
}

export function generateJointAlbumName(artist: string, others: string): string {
  const [one, other] = [artist, others].map(shortName);
  return word([
    `${one} & ${other}`,
    `${one} x ${other}`,
    'Better Together',
    'Family Business',
    'The Collab',
    'Label Mates',
    'Double Up',
    'The Link-Up',
    'Two Sides',
    'Legacy',
  ]);
}

export const albumTrackTitle = (): string => `${word(WORDS.album.first)} ${word(WORDS.album.second)}`;

/** Tracks of label mates are named after them. The player's own have no `owner`. */
export function compilationTrackTitle(owner: string | undefined): string {
  const { first, second } = WORDS.compilation;
  return owner ? `${owner} - ${word(first)}` : `${word(first)} ${word(second)}`;
}
