import type { Screens } from '../src/core/page';
import type { Career } from '../src/core/record/career';
import type { BESIDE } from './showcase/beside';

/** A screen as a player comes to it: opened by its name, or an app of the phone, then a few taps further. */
export type Place = (
  | Opened<keyof Screens>
  | { screen: `app ${string}` | keyof typeof BESIDE; props?: never }
) & {
  /** What the controls are called, or what is searched for. */
  taps?: readonly (string | { search: string })[];
  /** How this career differs from the others, for this look alone. */
  given?: Partial<Career>;
};
type Opened<Name extends keyof Screens> = Name extends unknown
  ? { screen: Name; props?: Partial<Screens[Name]> }
  : never;

/**
 * All that a feature can look like in this career: the `looks` of the `feature.looks.ts` beside its `feature.ts`. A
 * newcomer's career has no song that is out, and nothing else that one could open by its id.
 */
export type Looks = (shown: Shown) => readonly Place[];

/** The career, and the ids of music in it that many screens are opened for. */
export interface Shown {
  career: Career;
  songOut?: number;
  /** Recorded, and on no album. */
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

/** These places only where the career has something for them. */
export const when = (isSo: unknown, places: readonly Place[]): readonly Place[] => (isSo ? places : []);

/** These places, each opened for what has this id. None if nothing has it. */
export const of = (id: unknown, places: readonly Place[]): readonly Place[] =>
  id === undefined ? [] : places.map((place) => ({ ...place, props: { id, ...place.props } }) as Place);
