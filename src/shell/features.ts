import type { ComponentType } from 'preact';
import { orNothing } from '../core/or-nothing';
import type { Screens, Views } from '../core/page';
import type { Tool } from './tools';

/**
 * What a subsystem shows to the player. Put it into a `feature.ts` in the subsystem's own folder; `wiring/features.ts`
 * finds it there.
 */
export interface Feature {
  /** The main views of the feature. Each one is drawn in an element with the id `view-<name>`. */
  views?: { [Name in keyof Views]?: View<Views[Name]> };
  /** The feature's apps on the phone. */
  apps?: readonly PhoneApp[];
  /** Its entries in the Memberships screen, where players take a hand in their own career. */
  tools?: readonly Tool[];
  /**
   * Functions that open its other screens by name. Anything that should happen only once on opening, such as paying or
   * rolling dice, belongs here, because the screen itself is drawn again after every change.
   */
  screens?: { [Name in keyof Screens]?: (props: Screens[Name]) => unknown };
}

export interface View<Props> {
  draw: ComponentType<Props>;
  /** The view stays in the page when the player leaves it, and is only drawn again after the career has changed. */
  keep?: boolean;
  /** The view covers the top bar and has its own header. */
  full?: boolean;
  /** Going back skips this view, for example because it is a loading screen or a finished wizard. */
  passes?: boolean;
  /** The view lies over the open phone app, which is there again when it closes. */
  liesOverApp?: boolean;
  /** Goes back inside the view; false on its first page. */
  back?: () => boolean;
  /** The reason why the player can't leave yet, such as "The show is still on.", or false. */
  holds?: () => string | false;
  /** Asks whether the player really wants to leave, if something would be lost. True if it has asked. */
  asks?: () => boolean;
  /** While this is true, the view takes the place of the whole game, like a prison cell. Only the launcher is left. */
  confines?: () => boolean;
  /** The view can be opened even from a view that confines the player. */
  opensInCell?: true;
  /** Data shown by this view that can change without a call of `updateUI`. */
  follows?: () => unknown;
}

export interface PhoneApp extends Pick<View<object>, 'passes' | 'back' | 'holds' | 'asks'> {
  /** Names that open the app, as used by screens and stored careers. */
  keys: readonly [string, ...string[]];
  /** The name of its picture in `public/assets/apps/`. */
  mark: string;
  /** The app's row in the Social Hub. Apps without one are opened from elsewhere. */
  row?: DirectoryRow;
  /** How many people the player reaches in this app. It counts towards the total reach. */
  reach?: () => number;
  /** The colour of the app. Available as `--app` in everything it draws. */
  colour?: string;
  /** Its screen comes with the rest of the game. */
  load?: () => Promise<ComponentType>;
  /** Changes the career when the app opens. Its pages only show things and change nothing. */
  begins?: () => void;
  /** The pages of the app. Opening it anew starts at the first one. */
  way?: { begin(): void; stepBack(): boolean };
  /** For entries that are listed among the apps but open something else. */
  opens?: () => unknown;
}

export interface DirectoryRow {
  /** The order in the list, lowest first. Use steps of ten to leave room for others. */
  place: number;
  name: string;
  line: string;
  id?: string;
  /** The player's main figure in this app, such as followers. */
  figure?: () => { text: string; unit: string; id?: string };
  hasNews?: () => boolean;
}

type Opener = (props: object) => unknown;

const views = new Map<string, View<object>>();
const openers = new Map<string, Opener>();
let apps: readonly PhoneApp[] = [];
let tools: readonly Tool[] = [];
/** The file that announced each name, to find names that are used twice. */
const announcedBy = new Map<string, string>();

/** Registers everything that the `feature.ts` at this path announces. */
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
  const moreTools = features.flatMap((feature) => feature.tools ?? []);
  tools = [...tools, ...moreTools].sort((one, other) => one.place - other.place);
  const placeOf = ({ row }: PhoneApp) => row?.place ?? Number.MAX_VALUE;
  const added = features.flatMap((feature) => feature.apps ?? []).map((app) => safely(app.keys[0], app));
  apps = [...apps, ...added].sort((one, other) => placeOf(one) - placeOf(other));
}

/** Functions of a feature that may fail without harm: `safely` wraps them. */
const QUESTIONS = ['back', 'holds', 'asks', 'confines', 'follows', 'reach', 'figure', 'hasNews', 'begins'];

/** If one of these functions throws, the error is logged, and the game behaves as if the function didn't exist. */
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

/** Throws if two files announce the same name. One file may use it twice, for a view and its opener. */
function claim(what: string, path: string): void {
  const other = announcedBy.get(what) ?? path;
  if (other !== path) {
    throw new Error(`The ${what} is announced twice, by ${other} and by ${path}.`);
  }
  announcedBy.set(what, path);
}

/** The view that nothing else may replace now. */
export const confiningView = (): string | undefined =>
  [...views].find(([, { confines }]) => confines?.())?.[0];

export const viewOf = (name: string): View<object> | undefined => views.get(name);
export const openerOf = (name: string): Opener | undefined => openers.get(name);
export const allTools = (): readonly Tool[] => tools;
export const phoneApps = (): readonly PhoneApp[] => apps;
export const appOf = (key: string): PhoneApp | undefined => apps.find(({ keys }) => keys.includes(key));
