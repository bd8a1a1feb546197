import { live, type Watched } from '../../core/live';
import type { Given, NoProps } from '../../core/page';
import { careerMemory } from '../../core/this-career';

/** A page of the app with its props. */
export type Destination<Pages> = { [Name in keyof Pages]: [name: Name, props: Pages[Name]] }[keyof Pages];

/** A page without props. */
export type Plain<Pages> = { [Name in keyof Pages]: NoProps extends Pages[Name] ? Name : never }[keyof Pages];

export interface OpenPage<Pages> {
  /** A number for each opening of a page, so that a page which is opened again starts at its top. */
  visit: number;
  name: keyof Pages;
  props: object;
  /** The page was opened by a tap on a tab. */
  isTab: boolean;
}

interface Habits<Pages> {
  /** If the player leaves the app on one of these pages, it is still open when they return, also in another career. */
  staysOpen?: readonly Plain<Pages>[];
  /** The app keeps its page when another career is opened, until the game is closed. */
  outlivesCareers?: boolean;
}

export interface AppWay<Pages> {
  /** The open pages, the visible one last. */
  readonly pages: Watched<readonly OpenPage<Pages>[]>;
  /** Opens a page on top of the visible one. If it is open already, the player returns to it. */
  visit<Name extends keyof Pages>(name: Name, ...props: Given<Pages[Name]>): void;
  /** Like `visit`, for a destination that was passed in by a card or row. */
  follow(to: Destination<Pages>): void;
  /** Turns the visible page to another subject: the next song instead of this one. Going back leads where it did. */
  turnTo<Name extends keyof Pages>(name: Name, ...props: Given<Pages[Name]>): void;
  /** Switches to a tab. Going back leads to the first page. */
  goToTab<Name extends keyof Pages>(name: Name, ...props: Given<Pages[Name]>): void;
  /** Goes back to a main page, which is as the player left it. It opens anew if they didn't come from there. */
  returnTo(name: Plain<Pages>): void;
  /** Opens the app at this page for a player who comes from elsewhere in the game. Going back returns them there. */
  beginAt<Name extends keyof Pages>(name: Name, ...props: Given<Pages[Name]>): void;
  /** The page on which the current tab began. */
  currentTab(): keyof Pages;
  /**
   * Goes back one page; false on the first one. Screens don't call this: they call `goBack` of the game, which does.
   */
  stepBack(): boolean;
  /** Starts the app from its first page. */
  begin(): void;
}

/** The number of pages that are kept for going back. */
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

  const leftOpen = live<readonly (keyof Pages)[]>([]);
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

  const goToTab = (name: keyof Pages, props?: object): void => {
    const asLeft = (page: OpenPage<Pages>) => pages.value.find((each) => isSamePage(each, page)) ?? page;
    if (name === (first as keyof Pages)) go(start());
    else go([...start().map(asLeft), open(name, props, true)]);
  };

  return {
    pages,
    visit: (name, ...[props]) => visit(name, props),
    follow: ([name, props]) => visit(name, props),
    turnTo(name, ...[props]) {
      const [here, ...before] = pages.value.toReversed();
      // The page keeps its number, and with it its state: a player that plays goes on playing.
      go([...before.reverse(), { ...here!, name, props: props ?? {} }]);
    },
    goToTab: (name, ...[props]) => goToTab(name, props),
    returnTo(name) {
      const place = pages.value.findIndex((page) => page.name === name);
      if (place >= 0) go(pages.value.slice(0, place + 1));
      else goToTab(name);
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
