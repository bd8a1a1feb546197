import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  forYou: NoProps;
  /** The player as a Pulse artist. */
  profile: NoProps;
  playlist: { id: string };
  /** A song or album of the player or of another artist. */
  song: { id: number | string };
  album: { id: number | string };
}

export const way = appWay<Pages>('forYou');
export const { visit } = way;

export const toForYou = (): void => way.goToTab('forYou');
