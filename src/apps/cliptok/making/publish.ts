/*
 * Checks a draft and turns it into a posted clip. checkClip throws at the first obstacle; the
 * composer uses it to explain its button, and publishTikTok runs it once more before paying. The
 * clip's worth is worked out a single time, and the followers, the song's gain, the stored clip
 * and the message all draw on it, so they agree.
 */
import { handleOf } from '../../../common/accounts';
import { refuseOnBreak } from '../../../common/career-guard';
import { clipTokFollowers } from '../../../common/clip-followers';
import { playerAsAuthor } from '../../../common/posts';
import { checkPrice, type Price, pay } from '../../../common/price';
import { addNewest } from '../../../core/add-newest';
import { typedOr } from '../../../core/blank';
import { formatCompact } from '../../../core/format';
import { nextId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { ClipTokVideo } from '../../../core/record/social';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { bookClipGain, type ClipGain } from '../../../music/promotion/campaigns/clip-gain';
import { type ClipDraft, draft, songOf } from './draft';
import { type ClipWorth, clipWorth, followersWhoWatch } from './worth';

/**
 * checkClip and `pay` share this price, so the energy that is checked is the energy that is
 * charged.
 */
export const CLIP: Price = {
  activity: 'social',
  energy: 10,
  tooTired: ['Exhausted', 'Need 10 energy. Nothing was posted.'],
};

const NO_CAPTION = 'Check this out! #fyp';

/** Throws a refusal if the clip can't be posted yet. */
export function checkClip(clip: ClipDraft): void {
  refuseOnBreak('social');
  if (!clip.cover) throw new Refusal('Missing Content', 'Choose and crop a photo first.');
  // Has to come before the next test: songOf finds nothing in either case, and the player would be
  // told that a song never chosen is no longer available.
  if (clip.style === 'promote' && clip.songId === null) {
    throw new Refusal('Missing Audio', 'Choose a song to promote.');
  }
  // Only promoting insists on the song. A trend or duet whose song has gone is posted without it.
  if (clip.style === 'promote' && !songOf(clip)) {
    throw new Refusal('Missing Audio', 'That song is no longer available. Choose it again.');
  }
  checkPrice(CLIP);
}

/** What the song gets out of the clip. Only clips that promote the song add hype of their own. */
const gainOf = ({ streams, hype }: ClipWorth, { style }: ClipDraft): ClipGain => ({
  streams,
  hype: style === 'promote' ? hype : 0,
});

/** Posts the draft. How it does is decided at once, so that closing the game and trying again can't change it. */
export function publishTikTok(): ClipTokVideo | undefined {
  const clip = draft.value;
  if (!clip) return;
  checkClip(clip);
  const song = songOf(clip);
  const worth = clipWorth(clip, song);
  const gain = gainOf(worth, clip);
  pay(CLIP);

  state.ghostingWeeks = 0;
  // The gain is added to the higher of the two counts: with 1,200 and 900, a gain of 100 makes
  // 1,300.
  state.cliptokFollowers = Math.max(followersWhoWatch(), clipTokFollowers()) + worth.followers;
  // Rounded down, so 2 new followers bring no fan and 3 bring one.
  state.fans += Math.floor(worth.followers * 0.35);
  state.buzz += worth.buzz;
  if (song) {
    bookClipGain(song, gain);
    countClip(song, worth.views);
  }
  const posted = clipOf(clip, song, worth);
  addNewest('tiktokVideos', posted);
  // The draft is emptied before the redraw, so that the composer finds no clip left to post twice.
  draft.set(null);
  updateUI();

  showToast(
    worth.isViral ? 'Viral Clip!' : 'ClipTok Posted',
    `${formatCompact(worth.views)} views · ${
      clip.style === 'promote'
        ? `+${formatCompact(gain.hype)} hype`
        : `+${formatCompact(worth.followers)} followers`
    }`,
    'success',
  );
  return posted;
}

function countClip(song: Song, views: number): void {
  song.tiktokChallengeCount = count(song.tiktokChallengeCount) + 1;
  song.cliptokPosts = count(song.cliptokPosts) + 1;
  // One use for each full 12,000 views, but at least one: 30,000 views count as 2, and 500 as 1.
  song.cliptokUses = count(song.cliptokUses) + Math.max(1, Math.floor(views / 12_000));
  song.promotionCounts = { ...song.promotionCounts, cliptok: count(song.promotionCounts?.cliptok) + 1 };
}

/** The sound of a clip without a song of the player. */
const soundWithout = ({ style }: ClipDraft): string =>
  style === 'duet' ? 'Viral Hit - FamousCreator' : 'Original Sound';

function clipOf(clip: ClipDraft, song: Song | undefined, worth: ClipWorth): ClipTokVideo {
  const { name, week } = state;
  const { views, likes, comments, shares, followers } = worth;
  // Also the source of the hashtags below. The song's title is added to the caption alone, so a #
  // in a title doesn't become a tag.
  const typed = typedOr(clip.caption, NO_CAPTION);
  // Reactions as a percentage of the views: 330 on 2,000 views give 16.5. The floor of 1 avoids a
  // division by zero.
  const reactions = ((likes + comments + shares) / Math.max(1, views)) * 100;
  return {
    id: nextId(),
    user: name,
    handle: handleOf(name) || 'artist',
    pfp: playerAsAuthor().pfp,
    caption: song ? `${typed} 🎵 ${song.title}` : typed,
    sound: song ? `${song.title} - ${name}` : soundWithout(clip),
    cover: clip.cover,
    hasOwnPicture: clip.cover !== song?.coverArt,
    views,
    likes,
    comments,
    shares,
    releasedWeek: week,
    songId: song?.id ?? null,
    concept: clip.concept,
    duration: clip.duration,
    visualStyle: clip.visualStyle,
    followerGain: followers,
    engagement: Number(reactions.toFixed(2)),
    hashtags: (typed.match(/#[A-Za-z0-9_]+/g) ?? []).slice(0, 12),
  };
}
