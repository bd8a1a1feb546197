import type { NoProps } from '../../core/page';
import type { ClipTokVideo } from '../../core/record/social';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  /** For You: all of the player's clips, the newest first. */
  fyp: NoProps;
  profile: NoProps;
  /** The same as For You, from this clip on. */
  clip: { id: ClipTokVideo['id'] };
  /** What the player is making stands in the career. */
  composer: NoProps;
  /** All songs that a clip can play. */
  sounds: NoProps;
}

export const way = appWay<Pages>('fyp');
