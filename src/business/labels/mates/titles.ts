import { pick } from '../../../core/chance';
import { isSeveralPeople } from '../../../data/bands';

const MOODS = ['Golden', 'Silent', 'Broken', 'Last', 'Dark', 'Real', 'Heavy', 'Saint'];
const THINGS = ['Roads', 'Feelings', 'Era', 'Wave', 'Side', 'Zone', 'Mode', 'Life', 'Night'];

/** Words for suggested song titles. */
const WORDS = {
  feature: { first: [...MOODS, 'Invisible', 'Ace'], second: [...THINGS, 'Kid'] },
  album: { first: [...MOODS, 'Invisible', 'Neon'], second: [...THINGS, 'Run'] },
  compilation: { first: [...MOODS, 'Neon', 'Cold'], second: [...THINGS, 'Run'] },
};

const word = (list: readonly string[]): string => pick(list) ?? '';

/** Names that begin with one of these words can't be shortened to it. */
const TITLES =
  /^(?:the|a|mc|dj|lil['’]?|big|young|yung|king|queen|prince|princess|lady|saint|st|mr|mrs|ms|miss|dr|sir)\b/i;

/** The first name: "Ada" for "Ada Moss", but "The Copper Wolves" and "DJ Moss". */
export const shortName = (name: string): string =>
  isSeveralPeople(name) || TITLES.test(name) ? name : (name.split(' ')[0] ?? '');

/** A title for a song with a label mate. The apps add their name to it. */
export const generateCollabTitle = (): string => `${word(WORDS.feature.first)} ${word(WORDS.feature.second)}`;

/** Only two artists can be named in the title. The names of a whole label would fill the cover. */
export function generateJointAlbumName(artist: string, others: readonly string[]): string {
  const [one, other] = [artist, others[0] ?? ''].map(shortName);
  return word([
    ...(others.length === 1 ? [`${one} & ${other}`, `${one} x ${other}`] : []),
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

const DRAWS = 20;

/** A title that isn't on the album yet. */
export function newTrackTitle(kind: 'album' | 'compilation', taken: readonly string[]): string {
  const { first, second } = WORDS[kind];
  let title = '';
  for (let draw = 0; draw < DRAWS && (!title || taken.includes(title)); draw++) {
    title = `${word(first)} ${word(second)}`;
  }
  return title;
}
