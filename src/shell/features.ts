import type { ComponentType } from 'preact';
import { orNothing } from '../core/or-nothing';
import type { Screens, Views } from '../core/page';

/**
 * What a subsystem shows the player. It announces itself in a `feature.ts` of its own folder, where
 * `wiring/features.ts` finds it.
 */
export interface Feature {
  /** Its main views, each the element `view-<name>`. */
  views?: { [Name in keyof Views]?: View<Views[Name]> };
  /** Its apps on the phone. */
  apps?: readonly PhoneApp[];
  /**
   * How its other screens are opened by name. What is written, paid or left to chance when a screen is opened stands
   * here, once: the screen itself only shows, and is drawn again after every change.
   */
  screens?: { [Name in keyof Screens]?: (props: Screens[Name]) => unknown };
}

export interface View<Props> {
  draw: ComponentType<Props>;
  /** Stays in the page when left, and is drawn again only when the career has changed. */
  keep?: boolean;
  /** Covers the top bar and brings its own header. */
  full?: boolean;
  /** The way back does not lead through it: a loader, a wizard that is done. */
  passes?: boolean;
  /** Goes back inside the view; false on its first page. */
  back?: () => boolean;
  /** Why the player cannot leave yet: "The show is still on." False once they can. */
  holds?: () => string | false;
  /**
   * What the player finds instead when the phone took the page away while they were here: for a view that is filled
   * before it opens, and would be empty alone.
   */
  returnsAs?: keyof Screens;
  /** Something there can't wait: "Tonight". Whatever leads to it says so. */
  calls?: () => string | false;
  /** Something there is worth doing now, and can wait. */
  invites?: () => Invitation | undefined;
  /** Evenings there that the player is booked for. */
  awaits?: () => readonly Appointment[];
  /** What it shows of the career that may change without a word to `updateUI`. */
  follows?: () => unknown;
}

export interface Invitation {
  /** For whatever leads to the view: "2 open". */
  call: string;
  /** What the dashboard advises, and why. Nothing where it has no good chance. */
  advice?: { name: string; why: string; go: () => void };
}

export interface Appointment {
  name: string;
  /** In what part: "Headline", "3 nominations". */
  line: string;
  icon: string;
  inWeeks: number;
  go: () => unknown;
}

export interface PhoneApp extends Pick<View<object>, 'passes' | 'back' | 'holds' | 'invites'> {
  /** What it is opened by. Screens and stored careers use all of them; the first is shown while it is not built. */
  keys: readonly [string, ...string[]];
  /** Names its picture among the shipped ones. */
  mark: string;
  /** How the Social Hub lists it; an app without a row is opened from elsewhere. */
  row?: DirectoryRow;
  /** The people it reaches, as a part of the artist's total reach. */
  reach?: () => number;
  /** The one colour it is known by: `--app` in everything it draws. */
  colour?: string;
  /** Fetched when it is opened; nothing as long as that screen is not built. */
  load?: () => Promise<ComponentType | null>;
  /** Its pages. Whoever opens it anew begins at the first one. */
  way?: { begin(): void; stepBack(): boolean };
  /** What it is about for the player this week. Whatever leads to it says so. */
  says?: () => string;
  /** For what is no app of the phone but stands among them. */
  opens?: () => unknown;
}

export interface DirectoryRow {
  /** The lowest comes first. Steps of ten leave room between two apps. */
  place: number;
  name: string;
  line: string;
  id?: string;
  /** What the artist is worth there today. */
  figure?: () => { text: string; unit: string; id?: string };
  hasNews?: () => boolean;
}

type Opener = (props: object) => unknown;

const views = new Map<string, View<object>>();
const openers = new Map<string, Opener>();
let apps: readonly PhoneApp[] = [];
/** Which file has announced a name. */
const announcedBy = new Map<string, string>();

/** What the `feature.ts` at this path announces. */
export function provideFeatures(features: readonly Feature[], path = 'a test'): void {
  for (const feature of features) {
    for (const [name, view] of Object.entries(feature.views ?? {})) {
      claim(`screen "${name}"`, path);
      views.set(name, safely(name, view) as View<object>);
    }
    for (const [name, open] of Object.entries(feature.screens ?? {})) {
      claim(`screen "${name}"`, path);
      openers.set(name, open as Opener);
    }
    for (const key of feature.apps?.flatMap(({ keys }) => keys) ?? []) claim(`app "${key}"`, path);
  }
  const placeOf = ({ row }: PhoneApp) => row?.place ?? Number.MAX_VALUE;
  const added = features.flatMap((feature) => feature.apps ?? []).map((app) => safely(app.keys[0], app));
  apps = [...apps, ...added].sort((one, other) => placeOf(one) - placeOf(other));
}

/** What the frame asks of a screen whenever it draws or goes back. */
const QUESTIONS = ['back', 'holds', 'calls', 'invites', 'follows', 'reach', 'figure', 'hasNews', 'says'];

/** A screen that fails to answer neither holds the player nor takes the others with it. */
function safely<Asked extends object>(name: string, asked: Asked): Asked {
  const answers = Object.entries(asked).map(([question, answer]) => {
    if (question === 'row') return [question, safely(name, answer)];
    return [
      question,
      QUESTIONS.includes(question) ? () => orNothing(`"${question}" of ${name}`, answer) : answer,
    ];
  });
  return Object.fromEntries(answers);
}

/** A view and what is done before it opens may share a name in one file. */
function claim(what: string, path: string): void {
  const other = announcedBy.get(what) ?? path;
  if (other !== path) {
    throw new Error(
      `The ${what} is announced twice, by ${other} and by ${path}. Whoever builds a screen takes its notBuiltScreen away.`,
    );
  }
  announcedBy.set(what, path);
}

export const viewOf = (name: string): View<object> | undefined => views.get(name);
export const openerOf = (name: string): Opener | undefined => openers.get(name);
export const phoneApps = (): readonly PhoneApp[] => apps;
/** The player finds a screen behind it. */
export const isBuilt = ({ load, opens }: PhoneApp): boolean => Boolean(load ?? opens);
export const appOf = (key: string): PhoneApp | undefined => apps.find(({ keys }) => keys.includes(key));
