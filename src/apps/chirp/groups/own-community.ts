/*
 * Runs the one community that the player can own: founding it, posting in it, restricting it,
 * advertising it and removing a member's posts. All of this reads and writes `state.myCommunity`,
 * which is empty until founding succeeds. Founding throws a `Refusal` when a rule is broken, while
 * the later actions return silently if there is no community. Each later change ends in `showOwn`,
 * which redraws and opens the community's page.
 */
import { playerAsAuthor } from '../../../common/posts';
import { checkPrice, type Price, pay } from '../../../common/price';
import { isBlank } from '../../../core/blank';
import { whole } from '../../../core/chance';
import { count } from '../../../core/numbers';
import { open, showToast, updateUI } from '../../../core/page';
import type { CommunityPost } from '../../../core/record/chirp';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { chartCover } from '../../../data/pictures';
import { confirmSheet } from '../../../shell/overlays/question';
import { OWN } from './community';

export const FOUNDING: Price = {
  cash: 5_000,
  bookedAs: 'Chirp Community',
  tooPoor: ['Insufficient Funds', 'Need $5,000 to create a community.'],
};
export const PROMOTION: Price = {
  cash: 500,
  bookedAs: 'Promotion',
  tooPoor: ['Broke', 'Need $500.'],
};

/** Refuses players who can't start a community before they fill in the form. */
export function checkCanFound(): void {
  // Ownership comes first, so an owner hears about the limit rather than the price.
  checkOwnsNone();
  checkPrice(FOUNDING);
}

function checkOwnsNone(): void {
  if (state.myCommunity) throw new Refusal('Limit', 'You already own a community!');
}

/** Creates the player's community with a tenth of their fans as members. */
export function finalizeCommunity(typed: string, cover: string | null): void {
  const name = typed.trim();
  if (isBlank(name)) throw new Refusal('Error', 'Enter a name.');
  // The check runs again because the form may be submitted long after `checkCanFound`. It stands
  // before `pay`, so a refused founding costs nothing.
  checkOwnsNone();
  // Rounded down: 12,345 fans give 1,234 members, and the welcome post then starts with 617 likes.
  const members = Math.floor(count(state.fans) / 10);
  pay(FOUNDING);
  state.myCommunity = {
    name,
    img: cover ?? chartCover(1),
    members,
    posts: [announcement(`Welcome to the official ${name} community! 🚀`, Math.floor(members / 2))],
    restricted: false,
  };
  updateUI();
  showToast('Success', 'Community Created!', 'success');
}

function announcement(text: string, likes: number): CommunityPost {
  const { user, handle, pfp = '' } = playerAsAuthor();
  // The default above only replaces undefined, so `??` is needed to turn a null picture into an
  // empty string too.
  return { user, handle, text, likes, isAdmin: true, pfp: pfp ?? '' };
}

/** Posts any text that isn't empty, exactly as typed. */
export function submitCommunityPost(text: string): void {
  const { myCommunity } = state;
  if (!myCommunity || !text) return;
  // The newest post goes to the front. A fifth of the members like it, so 1,234 members give 246
  // likes.
  myCommunity.posts.unshift(announcement(text, Math.floor(myCommunity.members / 5)));
  showOwn();
  showToast('Posted', 'Announcement live.', 'success');
}

export function toggleRestriction(): void {
  const { myCommunity } = state;
  if (!myCommunity) return;
  myCommunity.restricted = !myCommunity.restricted;
  showOwn();
  showToast(
    'Settings Updated',
    myCommunity.restricted ? 'Posting is now Restricted.' : 'Posting is now Public.',
  );
}

/** Pays for an ad that brings new members. */
export function growCommunity(): void {
  const { myCommunity } = state;
  if (!myCommunity) return;
  pay(PROMOTION);
  // The draw is kept in a variable so that the toast names the same number that was added.
  const joining = whole(100, 599);
  myCommunity.members += joining;
  showOwn();
  showToast('Promoted', `+${joining} new members joined!`, 'success');
}

/** Deletes a member's posts after asking the player. The member may write again. */
export const banUser = (user: string): void =>
  confirmSheet(`Ban ${user} from the community?`, () => removePostsOf(user), {
    yesLabel: 'Ban',
    isLight: state.chirpWhiteMode,
  });

/**
 * Runs from the sheet's callback, so it reads the community anew instead of relying on what was
 * there when the question was asked.
 */
function removePostsOf(user: string): void {
  const { myCommunity } = state;
  if (!myCommunity) return;
  myCommunity.posts = myCommunity.posts.filter((post) => post.user !== user);
  showOwn();
  showToast('Banned', 'User removed and posts deleted.');
}

/**
 * Callers must change the state first, because the redraw and the opened page come from it.
 */
function showOwn(): void {
  updateUI();
  open('openCommunityDetail', { id: OWN });
}
