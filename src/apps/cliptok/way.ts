import type { NoProps } from '../../core/page';
import type { ClipTokVideo } from '../../core/record/social';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  /** The For You feed with all of the player's clips. */
  fyp: NoProps;
  profile: NoProps;
  /** The same feed, opened at this clip. */
  clip: { id: ClipTokVideo['id'] };
  /** Shows the draft of `making/draft.ts`. */
  composer: NoProps;
  /** The songs for the composer. */
  sounds: NoProps;
}

export const way = appWay<Pages>('fyp');
