import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import { STANDARD_UNIVERSE } from '../../data/artist-names.data';
import { ARTIST_PACKS } from '../../data/artist-packs';
import { readNpcEdits, recordNpcEdit } from '../artists/edits';
import { MISSPELLINGS, OFFICIAL_SPELLINGS } from './official-spellings.data';

/** Reduces a name for comparison: without accents and repeated letters. Empty if it has no Latin letters or digits. */
const spelling = (name: string): string =>
  name
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '');

/**
 * Corrects artists' names that are nearly right, including those that the player typed. Returns how many were changed.
 */
export function correctNames(): number {
  const officialName = nameBook();
  const edits = readNpcEdits();
  let corrected = 0;
  for (const artist of CHART_DATA.artists) {
    if (!artist?.name || artist.isPlayer) continue;
    const name = officialName(artist);
    if (!name || name === artist.name) continue;
    artist._orig ||= artist.name;
    artist._lastName = artist.name = name;
    recordNpcEdit(artist, edits);
    corrected += 1;
  }
  return corrected;
}

/** Only these packs spell their artists correctly. */
const SPELLED_RIGHT = Object.entries(ARTIST_PACKS).filter(([id]) => id !== 'default' && id !== 'squad');

export function nameBook(): (artist: Pick<ChartArtist, 'name' | '_orig'>) => string | undefined {
  const known = new Map([
    ...STANDARD_UNIVERSE.map((name, place) => [spelling(name), OFFICIAL_SPELLINGS[place]!] as const),
    ...MISSPELLINGS.map(([wrong, right]) => [spelling(wrong), right] as const),
  ]);
  const candidates = [...new Set(SPELLED_RIGHT.flatMap(([, { artists }]) => artists))].map(
    (name) => [name, spelling(name)] as const,
  );
  return ({ name, _orig }) => {
    const wanted = spelling(name);
    return known.get(wanted) ?? known.get(spelling(_orig || name)) ?? nearest(wanted, candidates);
  };
}

function nearest(wanted: string, candidates: readonly (readonly [string, string])[]): string | undefined {
  if (!wanted) return undefined;
  let best: string | undefined;
  let limit = Math.max(1, Math.floor(0.16 * wanted.length)) + 1;
  for (const [name, spelled] of candidates) {
    if (Math.abs(spelled.length - wanted.length) >= limit) continue;
    const distance = editDistance(wanted, spelled, limit);
    if (distance === 0) return undefined;
    if (distance < limit) [best, limit] = [name, distance];
  }
  return best;
}

/** How many letters must be added, removed or changed to turn one text into the other. Stops counting at `limit`. */
function editDistance(one: string, other: string, limit: number): number {
  let row = Array.from({ length: other.length + 1 }, (_, place) => place);
  for (let line = 1; line <= one.length; line++) {
    const next = [line];
    for (let place = 1; place <= other.length; place++) {
      const change = one[line - 1] === other[place - 1] ? 0 : 1;
      next.push(Math.min(row[place]! + 1, next[place - 1]! + 1, row[place - 1]! + change));
    }
    if (Math.min(...next) >= limit) return limit;
    row = next;
  }
  return row[other.length]!;
}
