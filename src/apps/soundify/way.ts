import type { Given, NoProps } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import type { ChartKey, Ranks } from './charts/charts.data';

/** Every page of the app, with what it is told. `pages.tsx` says how each one looks. */
export interface Pages {
  /** The player's own artist page. */
  home: NoProps;
  /** The same with what the artist sells. */
  merch: NoProps;
  /** What the player says about themselves. */
  bio: NoProps;
  artistPick: NoProps;
  /** Everything the player has released, by kind. */
  releases: NoProps;
  discography: { tab: 'albums' | 'singles' | 'featured' };
  search: NoProps;
  charts: NoProps;
  chart: { ranks: Ranks; chart: ChartKey };
  stats: NoProps;
  /** What the player learns about their listeners there, then about one song or album. */
  forArtists: NoProps;
  songAnalytics: { id: number };
  albumAnalytics: { id: number };

  artist: { name: string };
  /** The player's own album. */
  album: { id: number };
  /** The player's own song, or one of the industry. */
  song: { id: number | string };
  albumPresave: { id: number };
  singlePresave: { id: number };

  /** One of Soundify's own. */
  editorialPlaylist: { id: string };
  /** One of the player's. */
  playlist: { id: string };
  newPlaylist: NoProps;
}

export type PageName = keyof Pages;
/** Where a tap leads. */
export type Destination = { [Name in PageName]: [name: Name, props: Pages[Name]] }[PageName];
export type Tab = 'home' | 'search' | 'charts';

export interface Page {
  /** Which visit it is: a page that was left and opened anew begins at its top. */
  visit: number;
  name: PageName;
  props: object;
}

let visits = 0;
const pageOf = (name: PageName, props: object = {}): Page => ({ visit: ++visits, name, props });
/** Whoever leaves the app in the list of their releases finds it open again, until they close it. */
let isInReleases = false;
const start = (): readonly Page[] => [pageOf('home'), ...(isInReleases ? [pageOf('releases')] : [])];

/** Whoever goes from artist to artist for an hour finds the last ones on the way back. */
const LONGEST_WAY = 12;

/** The pages that lie over one another, the one on view last. */
export const way = careerMemory(start);

function go(pages: readonly Page[]): void {
  isInReleases = pages.some(({ name }) => name === 'releases');
  way.set(pages);
}

/** Opens a page over the one on view. One that lies beneath already is found as it was left. */
export function visit<Name extends PageName>(name: Name, ...[props]: Given<Pages[Name]>): void {
  const page = pageOf(name, props);
  const before = way.value.findIndex((each) => isSamePage(each, page));
  if (before >= 0) go(way.value.slice(0, before + 1));
  else go([...way.value.slice(0, 1), ...way.value.slice(1).slice(2 - LONGEST_WAY), page]);
}

/** The same for what a card or a row leads to. */
export const follow = ([name, props]: Destination): void => visit(name, props as never);

/** A tab begins a new way, which leads back over the artist's own page. */
export function goToTab(tab: Tab): void {
  go(tab === 'home' ? start() : [...start(), pageOf(tab)]);
}

/** The tab that the way began at. */
export function currentTab(pages: readonly Page[]): Tab {
  const isTab = (name: PageName): name is Tab => name === 'search' || name === 'charts';
  return pages.map(({ name }) => name).find(isTab) ?? 'home';
}

/** False on the first page. Screens call the `goBack` of the game, which comes here. */
export function stepBack(): boolean {
  if (way.value.length < 2) return false;
  go(way.value.slice(0, -1));
  return true;
}

const isSamePage = (one: Page, other: Page): boolean =>
  one.name === other.name && JSON.stringify(one.props) === JSON.stringify(other.props);
