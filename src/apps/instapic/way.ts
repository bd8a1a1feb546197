import type { NoProps } from '../../core/page';
import type { InstapicPost } from '../../core/record/social';
import { appWay } from '../../shell/phone/app-way';

type Id = InstapicPost['id'];

export interface Pages {
  home: NoProps;
  /** All photos of the player, by what is written under them. */
  search: NoProps;
  profile: NoProps;
  post: { id: Id };
  insights: { id: Id };
  archive: NoProps;
  /** How the newest photos are doing. */
  activity: NoProps;
  /** What the player has answered to stories. */
  messages: NoProps;
  people: { kind: 'followers' | 'following' };
  settings: NoProps;
  editProfile: NoProps;
  /** What the player is making stands in the career. */
  composer: NoProps;
  newStory: NoProps;
  /** Of an artist; of the player where nobody is named. */
  story: { artist: string };
}

export const way = appWay<Pages>('home');
