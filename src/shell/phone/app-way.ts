import { live, type Watched } from '../../core/live';
import type { Given, NoProps } from '../../core/page';
import { careerMemory } from '../../core/this-career';

/** Where a tap leads inside an app: a page, with what it is told. */
export type Destination<Pages> = { [Name in keyof Pages]: [name: Name, props: Pages[Name]] }[keyof Pages];

/** A page that needs to be told nothing. */
export type Plain<Pages> = { [Name in keyof Pages]: NoProps extends Pages[Name] ? Name : never }[keyof Pages];

export interface OpenPage<Pages> {
  /** Which visit it is: a page that was left and opened anew begins at its top. */
  visit: number;
  name: keyof Pages;
  props: object;
  /** The way began here, with a tap on a tab. */
  isTab: boolean;
}

interface Habits<Pages> {
  /** Whoever leaves the app in one of these finds it open again, until they close it. */
  staysOpen?: readonly Plain<Pages>[];
  /** The app shows what it showed last, whichever career is played, until the game is closed. */
  outlivesCareers?: boolean;
}

export interface AppWay<Pages> {
  /** The pages that lie over one another, the one on view last. */
  readonly pages: Watched<readonly OpenPage<Pages>[]>;
  /** Opens a page over the one on view. One that lies beneath already is found as it was left. */
  visit<Name extends keyof Pages>(name: Name, ...props: Given<Pages[Name]>): void;
  /** The same for what a card or a row leads to. */
  follow(to: Destination<Pages>): void;
  /** Begins a new way, which leads back over the first page. */
  goToTab<Name extends keyof Pages>(name: Name, ...props: Given<Pages[Name]>): void;
  /** Begins at a page that the player was sent to from elsewhere: from there it leads back to where they were. */
  beginAt<Name extends keyof Pages>(name: Name, ...props: Given<Pages[Name]>): void;
  /** The page that the way began at. */
  currentTab(): keyof Pages;
  /** False on the first page. Screens call the `goBack` of the game, which comes here. */
  stepBack(): boolean;
  /** The app is opened anew. */
  begin(): void;
}

/** Whoever goes from artist to artist for an hour finds the last ones on the way back. */
const LONGEST_WAY = 12;

/**
 * The pages of a phone app and the way through them. `AppPages` draws them.
 *
 *     export const way = appWay<{ deck: NoProps; card: { name: string } }>('deck');
 *     way.visit('card', { name: 'The Star' });
 */
export function appWay<Pages extends Record<keyof Pages, object>>(
  first: Plain<Pages>,
  { staysOpen = [], outlivesCareers }: Habits<Pages> = {},
): AppWay<Pages> {
  let visits = 0;
  const open = (name: keyof Pages, props: object = {}, isTab = false): OpenPage<Pages> => {
    visits += 1;
    return { visit: visits, name, props, isTab };
  };

  const leftOpen = careerMemory<readonly (keyof Pages)[]>(() => []);
  const start = (): readonly OpenPage<Pages>[] => [first, ...leftOpen.value].map((name) => open(name));
  const pages = outlivesCareers ? live(start()) : careerMemory(start);

  const go = (next: readonly OpenPage<Pages>[]): void => {
    leftOpen.set(staysOpen.filter((name) => next.some((page) => page.name === name)));
    pages.set(next);
  };
  const visit = (name: keyof Pages, props?: Pages[keyof Pages]): void => {
    const way = pages.value;
    const page = open(name, props);
    const before = way.findIndex((each) => isSamePage(each, page));
    if (before >= 0) go(way.slice(0, before + 1));
    else go([...way.slice(0, 1), ...way.slice(1).slice(2 - LONGEST_WAY), page]);
  };

  return {
    pages,
    visit: (name, ...[props]) => visit(name, props),
    follow: ([name, props]) => visit(name, props),
    goToTab(name, ...[props]) {
      const asLeft = (page: OpenPage<Pages>) => pages.value.find((each) => isSamePage(each, page)) ?? page;
      if (name === (first as keyof Pages)) go(start());
      else go([...start().map(asLeft), open(name, props, true)]);
    },
    beginAt: (name, ...[props]) => go([open(name, props)]),
    currentTab: () => pages.value.find(({ isTab }) => isTab)?.name ?? first,
    stepBack() {
      if (pages.value.length < 2) return false;
      go(pages.value.slice(0, -1));
      return true;
    },
    begin: () => go(start()),
  };
}

const isSamePage = <Pages>(one: OpenPage<Pages>, other: OpenPage<Pages>): boolean =>
  one.name === other.name && JSON.stringify(one.props) === JSON.stringify(other.props);
