import type { NoProps } from '../../core/page';
import type { InstapicPost } from '../../core/record/social';
import { appWay } from '../../shell/phone/app-way';

type Id = InstapicPost['id'];

export interface Pages {
  home: NoProps;
  /** All posts of the player, which can be searched by caption. */
  search: NoProps;
  reels: NoProps;
  profile: NoProps;
  post: { id: Id };
  insights: { id: Id };
  archive: NoProps;
  people: { kind: 'followers' | 'following' };
  settings: NoProps;
  editProfile: NoProps;
  /** The draft itself is kept in the career. */
  composer: NoProps;
  newStory: NoProps;
  /** An empty name stands for the player. */
  story: { artist: string };
}

export const way = appWay<Pages>('home');
