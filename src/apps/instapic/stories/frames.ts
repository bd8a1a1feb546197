import { timeAgo } from '../../../common/time-ago';
import { addNewest } from '../../../core/add-newest';
import { whole } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import { getPlayerPlatformAvatar } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { chartCover, getRandomLocalCover } from '../../../data/pictures';
import { faceOf } from '../../../world/artists/account-picture';
import type { StoryAnswer } from '../account-record';

/** One picture of a story, for five seconds. */
export interface Frame {
  picture: string;
  /** How long ago, where anybody knows. */
  age: string;
}

/** Careers remember them by their number: there were so many once. */
const FIRST_COVERS = 32;

/** The player's own, the newest first. */
export const ownFrames = (): Frame[] =>
  state.instapicStories.length === 0
    ? [{ picture: getPlayerPlatformAvatar(), age: '' }]
    : state.instapicStories
        .map(({ id, img, week }) => ({
          picture: img || chartCover((Math.floor(id) % FIRST_COVERS) + 1),
          age: week === undefined ? '' : timeAgo(week),
        }))
        .reverse();

/** What an artist has posted today: themselves, and what they saw. Rolls: call it once on opening. */
export const framesOf = (artist: string): Frame[] =>
  Array.from({ length: whole(1, 3) }, (_, place) => ({
    picture: place === 0 ? faceOf({ name: artist }) : getRandomLocalCover(),
    age: place === 0 ? 'Just now' : `${2 * place}h ago`,
  }));

/** What the player has last written to them. */
export const answerTo = (artist: string): StoryAnswer | undefined =>
  state.storyAnswers.find(({ to }) => to === artist);

export function answerStory(to: string, written: string): void {
  const text = written.trim();
  if (!text) return;
  addNewest('storyAnswers', { to, text, week: state.week });
  updateUI();
  showToast('Sent', `${to} can read it now.`, 'info');
}
