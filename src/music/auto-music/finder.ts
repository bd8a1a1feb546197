import { refuseOnBreak } from '../../common/career-guard';
import { open } from '../../core/page';
import { refuseUnread } from '../../core/refusal';
import { careerMemory } from '../../core/this-career';
import { CatalogueFault, TimedOut } from '../../platform/music-catalogue/faults';
import { goBack } from '../../shell/router/path';
import { beginAlbum, beginSong } from './begin-draft';
import type { CatalogueItem, Kind } from './catalogue-item';
import { withCover } from './covers';
import { publishTools } from './published';
import { artistSearchPath, findDetails, findEntries, searchPath } from './requests';

/** The state of the search. */
interface Finder {
  kind: Kind;
  query: string;
  /** A message about the search, in one line. */
  status: string;
  matches: readonly CatalogueItem[];
  /** The result that was tapped. Its details are loading or have failed. */
  tapped: CatalogueItem | null;
  /** The open result, with all details. */
  chosen: CatalogueItem | null;
  isBusy: boolean;
  /** The search has found nothing. */
  isFruitless: boolean;
  cover: 'not asked' | 'on its way' | 'missing';
}

const FIRST_LINE = 'Search online. Selected cover art is saved for offline play.';
const newFinder = (kind: Kind): Finder => ({
  kind,
  query: '',
  status: FIRST_LINE,
  matches: [],
  tapped: null,
  chosen: null,
  isBusy: false,
  isFruitless: false,
  cover: 'not asked',
});

export const finder = careerMemory(() => newFinder('song'));
const change = (fields: Partial<Finder>) => finder.set({ ...finder.value, ...fields });

const errand = careerMemory(() => Symbol('errand'));

/**
 * Starts a new request. Returns a function that tells whether its answer is still needed: not after another request,
 * and not in another career.
 */
function begin(): () => boolean {
  const own = Symbol('errand');
  errand.set(own);
  return () => errand.value === own;
}

export function openAutoMusic(kind: Kind = 'song'): void {
  publishTools();
  begin();
  finder.set(newFinder(kind));
  open('auto-music');
}

/** Ignores all answers that are still to come, because the player has left. */
export const leaveFinder = (): void => void begin();

export const typeQuery = (query: string): void => change({ query });
const isTooShort = (query: string) => query.trim().length < 2;

export function selectKind(kind: Kind): void {
  begin();
  const { query } = finder.value;
  const status = isTooShort(query) ? FIRST_LINE : 'Tap Search for matches.';
  finder.set({ ...newFinder(kind), query, status });
}

export async function search(): Promise<void> {
  const isWanted = begin();
  const { kind, query: typed } = finder.value;
  const query = typed.trim();
  finder.set({ ...newFinder(kind), query: typed, status: 'Type at least two characters.' });
  if (isTooShort(query)) return;

  change({ status: 'Searching music catalogue…', isBusy: true });
  try {
    let found = await findEntries(kind, searchPath(kind, query));
    if (!isWanted()) return;
    if (found.length < FEW) {
      change({ status: 'Checking artist credits…' });
      const credited = await findEntries(kind, artistSearchPath(kind, query)).catch(() => []);
      if (!isWanted()) return;
      found = [...found, ...credited];
    }
    const matches = kind === 'album' ? firstOfEach(found, albumKey) : firstOfEach(found, ({ id }) => id);
    change({ matches, status: countLine(matches), isBusy: false, isFruitless: matches.length === 0 });
  } catch (fault) {
    if (!isWanted()) return;
    const status =
      fault instanceof TimedOut ? fault.message : 'Could not search. Check your connection and try again.';
    change({ status, isBusy: false, isFruitless: true });
  }
}

/** With fewer results than this, also searches for an artist with this name. */
const FEW = 12;

/** The same album exists in many countries and formats. They share this key. */
const albumKey = ({ releaseGroupId, title, artist }: CatalogueItem) =>
  `${releaseGroupId || title.toLowerCase()}|${artist.toLowerCase()}`;

function firstOfEach(items: readonly CatalogueItem[], keyOf: (item: CatalogueItem) => string) {
  const first = new Map<string, CatalogueItem>();
  for (const item of items) if (!first.has(keyOf(item))) first.set(keyOf(item), item);
  return [...first.values()];
}

const countLine = ({ length }: readonly CatalogueItem[]) =>
  length > 0
    ? `${length} ${length === 1 ? 'match' : 'matches'} · tap one to review`
    : 'No catalogue match. Try a title spelling or another artist name.';

/** Loads the details of a result. */
export async function review(tapped: CatalogueItem): Promise<void> {
  const isWanted = begin();
  const { kind } = finder.value;
  change({ tapped, chosen: null, status: 'Loading full details…', isBusy: true, cover: 'not asked' });
  try {
    const chosen = merged(tapped, await findDetails(kind, tapped.id));
    if (!isWanted()) return;
    change({ chosen, status: 'Review the cover, artist, and release details.', isBusy: false });
  } catch (fault) {
    if (!isWanted()) return;
    change({
      status: fault instanceof CatalogueFault ? fault.message : 'Could not load details.',
      isBusy: false,
    });
    return;
  }
  const ready = await withCover(finder.value.chosen!).catch(() => null);
  if (ready && isWanted()) change({ chosen: ready });
}

/** The details, with the cover of the search result if they have none. */
const merged = (match: CatalogueItem, details: CatalogueItem): CatalogueItem => ({
  ...details,
  type: details.type === 'Album' ? match.type : details.type,
  artistCountry: details.artistCountry || match.artistCountry,
  artistNote: details.artistNote || match.artistNote,
  country: details.country || match.country,
  coverArt: match.coverArt || details.coverArt,
  coverAlternates: [...new Set([...match.coverAlternates, ...details.coverAlternates])],
});

/** Returns from a result to the list. False if there is no list. */
export function backToMatches(): boolean {
  const { tapped, matches } = finder.value;
  if (!tapped) return false;
  begin();
  change({ tapped: null, chosen: null, isBusy: false, status: countLine(matches) });
  return true;
}

/** Returns from the preview and looks again for what stands in the field. */
export function backToResults(): void {
  backToMatches();
  void search();
}

export function closeFinder(): void {
  backToMatches();
  goBack();
}

/** Loads the cover and starts the player's own song or album from the chosen one. */
export async function useChosen(): Promise<void> {
  const { kind, chosen, cover } = finder.value;
  if (!chosen || cover === 'on its way') return;
  refuseOnBreak('studio');
  // It replaces an unfinished song or album.
  refuseUnread();
  const isWanted = begin();
  change({ cover: 'on its way' });
  try {
    const ready = await withCover(chosen);
    if (!isWanted()) return;
    begin();
    if (kind === 'album') beginAlbum(ready);
    else beginSong(ready);
  } catch {
    if (!isWanted()) return;
    const status = 'Could not save this cover offline. Check your connection and tap again.';
    change({ cover: 'missing', status });
  }
}
