import type { Screens } from '../src/core/page';
import type { Career } from '../src/core/record/career';
import type { BESIDE } from './showcase/beside';

/** A screen as a player reaches it: opened by its name, or as an app of the phone, and then a few more taps. */
export type Place = (
  | Opened<keyof Screens>
  | { screen: `app ${string}` | keyof typeof BESIDE; props?: never }
) & {
  /** The names of the controls to tap, or a part of them. `exactly` takes the whole name; `search` types a text. */
  taps?: readonly (string | { exactly: string } | { search: string })[];
  /** Changes to the career for this screen only. */
  given?: Partial<Career>;
};
type Opened<Name extends keyof Screens> = Name extends unknown
  ? { screen: Name; props?: Partial<Screens[Name]> }
  : never;

/**
 * All screens that a feature can show in this career: the `looks` of the `feature.looks.ts` beside its `feature.ts`. A
 * newcomer's career has no released song and nothing else that could be opened by its id.
 */
export type Looks = (shown: Shown) => readonly Place[];

/** The career, and the ids of the music that many screens are opened for. */
export interface Shown {
  career: Career;
  songOut?: number;
  /** A recorded song that is on no album. */
  songAhead?: number;
  albumOut?: number;
  albumAhead?: number;
}

export function whatIsShown(career: Career): Shown {
  const { songs, projects } = career;
  return {
    career,
    songOut: songs.find(({ status }) => status === 'released')?.id,
    songAhead: songs.find(({ status, project }) => status !== 'released' && !project)?.id,
    albumOut: projects.find(({ status }) => status === 'released')?.id,
    albumAhead: projects.find(({ status }) => status !== 'released')?.id,
  };
}

/** Returns these places only if the career has something to show there. */
export const when = (isSo: unknown, places: readonly Place[]): readonly Place[] => (isSo ? places : []);

/** Returns these places, each opened with this id. None if there is no id. */
export const of = (id: unknown, places: readonly Place[]): readonly Place[] =>
  id === undefined ? [] : places.map((place) => ({ ...place, props: { id, ...place.props } }) as Place);

/** Letters with accents and emojis take several bytes in the name of a file, which can have 255. */
const LONGEST_NAME = 80;

/** Names of photos, such as "app Chirp chirpDeactivated" or "openMagazineCreator Letters". */
export function nameOf({ screen, props, given = {}, taps = [] }: Place): string {
  const { id: _id, ...told } = { id: 0, ...props };
  const words = [...Object.values(told), ...Object.keys(given).slice(0, 1), ...taps];
  const name = [screen, ...words.filter((word) => typeof word !== 'object')].join(' ');
  return name.replaceAll(/\s+/g, ' ').slice(0, LONGEST_NAME);
}
