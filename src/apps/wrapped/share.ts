import { refuseOnBreak } from '../../common/career-guard';
import { refuseUnlessFreeToPost } from '../../common/chirp-account';
import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { type Account, chirpTime, playerAsAuthor, postOfOthers } from '../../common/posts';
import { addNewest } from '../../core/add-newest';
import { now } from '../../core/clock';
import { formatCompact } from '../../core/format';
import { nextId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import { type ChirpPost, makePost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { getRandomLocalPFP } from '../../data/pictures';
import { openApp } from '../../shell/phone/open-app';
import { goBack } from '../../shell/router/path';
import { storyPicture } from './story-picture';
import type { WrapSnapshot } from './wrap';

const ANSWER_MS = 1_500;

const FAN: Account = { name: 'Stan Account', handle: 'stan_luv' };

/** A small artist is not in the statistics. Only a fan answers them, and more quietly. */
const WORTH_COUNTING = 1_000_000;

/** Posts the story of a year on Chirp, once. Throws if the player can't post, and the story stays open then. */
export function postWrappedToSocial(wrap: WrapSnapshot): void {
  refuseUnlessFreeToPost();
  if (wrap.isShared) return;
  wrap.isShared = true;
  const post = makePost({
    ...playerAsAuthor(),
    text: textOf(wrap),
    time: chirpTime(),
    week: state.week,
    isPlayer: true,
  });
  state.posts.unshift(post);
  goBack();
  showToast('Shared', 'Posted to Chirp!', 'info');
  void openApp('Chirp');
  updateUI();
  later(ANSWER_MS, () => answer(wrap, post));
}

function textOf({ year, totalStreams, topSongs: [top] }: WrapSnapshot): string {
  return [
    `Just got my Soundify Wrap for ${year}! 🤯`,
    '',
    `🔥 ${formatCompact(totalStreams)} career streams`,
    `🎵 Top Song: ${top?.title || 'More music on the way'}`,
    '',
    'Thanks for listening! \u2764\uFE0F #SoundifyWrap',
  ].join('\n');
}

function answer({ year, totalStreams }: WrapSnapshot, post: ChirpPost): void {
  const {
    quotedPost: _none,
    pollData: _poll,
    chartSnapshot: _chart,
    chirpComments: _comments,
    ...quoted
  } = post;
  const quote = { quotedPost: quoted, time: '1m' };
  const fan = { ...FAN, pfp: getRandomLocalPFP() };
  const { name } = state;
  if (totalStreams < WORTH_COUNTING) {
    const text =
      totalStreams > 0
        ? `Some of those streams are me on the bus. Next year is yours, ${name}.`
        : `I'm early, and I'm staying. Next year is yours, ${name}.`;
    postOfOthers(fan, text, { ...quote, stats: { views: 60, likes: 8, reposts: 1, comments: 1 } });
  } else {
    postOfOthers(
      SPECIAL_ACCOUNTS.chartdata,
      `${name} has reached ${formatCompact(totalStreams)} career streams across platforms as of ${year}. 📈`,
      { ...quote, stats: { views: 50_000, likes: 5_000, reposts: 2_000, comments: 100 } },
    );
    postOfOthers(fan, `Half of those streams are me tbh. ${name} DOMINATED this year.`, {
      ...quote,
      time: '2m',
      stats: { views: 2_000, likes: 400, reposts: 50, comments: 10 },
    });
  }
  updateUI();
}

/** Adds a picture of the year to the player's Instapic story, once. */
export function postWrappedToInsta(wrap: WrapSnapshot): void {
  refuseOnBreak('social');
  if (wrap.isInStory) return;
  wrap.isInStory = true;
  addNewest('instapicStories', { id: nextId(), time: now(), img: storyPicture(wrap) });
  goBack();
  showToast('Shared', 'Added to your Story!', 'info');
  void openApp('Instapic');
  updateUI();
}
