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
  people: { kind: 'posts' | 'followers' | 'following' };
  settings: NoProps;
  editProfile: NoProps;
  composer: NoProps;
  /** The songs for the composer. */
  audio: NoProps;
  newStory: NoProps;
  /** An empty name stands for the player. */
  story: { artist: string };
}

export const way = appWay<Pages>('home');

/** Pages that always lead back to the same tab, wherever they were opened. */
const LEADS_TO: Partial<Record<keyof Pages, 'home' | 'profile'>> = {
  composer: 'home',
  newStory: 'home',
  story: 'home',
  post: 'profile',
  archive: 'profile',
  people: 'profile',
  settings: 'profile',
  editProfile: 'profile',
};

/** The app's back step. */
export function stepBack(): boolean {
  const { name } = way.pages.value.at(-1)!;
  const tab = LEADS_TO[name];
  // The profile stays where the player had scrolled it, and so does the feed below a story.
  if (tab === 'profile' || name === 'story') way.returnTo(tab!);
  else if (tab) way.goToTab(tab);
  return tab !== undefined || way.stepBack();
}
