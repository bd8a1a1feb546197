import { cvtCareerActionAllowed } from '../../common/career-guard';
import { open } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { CatalogueFault, TimedOut } from '../../platform/music-catalogue/faults';
import { goBack } from '../../shell/router/path';
import { beginAlbum } from './begin-album';
import { beginSong } from './begin-song';
import type { CatalogueItem, Kind } from './catalogue-item';
import { withCover } from './covers';
import { artistSearchPath, findDetails, findEntries, searchPath } from './requests';

/** The search for a real song or album, as the player sees it. */
export interface Finder {
  kind: Kind;
  query: string;
  /** The one line that says how it stands. */
  status: string;
  matches: readonly CatalogueItem[];
  /** The match that was tapped: its details are on their way, or could not be had. */
  tapped: CatalogueItem | null;
  /** What the player looks at, with all its details. */
  chosen: CatalogueItem | null;
  isBusy: boolean;
  /** The player has searched, and there is nothing to show for it. */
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

/** Answers whether what follows is still wanted: not after the next errand, and not in another career. */
function begin(): () => boolean {
  const own = Symbol('errand');
  errand.set(own);
  return () => errand.value === own;
}

export function openAutoMusic(kind: Kind = 'song'): void {
  if (!cvtCareerActionAllowed('studio')) return;
  begin();
  finder.set(newFinder(kind));
  open('auto-music');
}

/** The player has gone elsewhere: what is still on its way comes for nothing. */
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

/** With fewer matches the player may have typed an artist. */
const FEW = 12;

/** An album comes out in many countries and formats. */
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

/** Fetches all that is known of a match. */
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

/** The details know more, but the match may have shown a cover already. */
const merged = (match: CatalogueItem, details: CatalogueItem): CatalogueItem => ({
  ...details,
  type: details.type === 'Album' ? match.type : details.type,
  artistCountry: details.artistCountry || match.artistCountry,
  artistNote: details.artistNote || match.artistNote,
  country: details.country || match.country,
  coverArt: match.coverArt || details.coverArt,
  coverAlternates: [...new Set([...match.coverAlternates, ...details.coverAlternates])],
});

/** From a match to the others. False where there is nothing to go back from. */
export function backToMatches(): boolean {
  const { tapped, matches } = finder.value;
  if (!tapped) return false;
  begin();
  change({ tapped: null, chosen: null, isBusy: false, status: countLine(matches) });
  return true;
}

export function closeFinder(): void {
  backToMatches();
  goBack();
}

/** Makes the chosen one the player's, as soon as its cover can be kept. */
export async function useChosen(): Promise<void> {
  const { kind, chosen, cover } = finder.value;
  if (!chosen || cover === 'on its way' || !cvtCareerActionAllowed('studio')) return;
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
