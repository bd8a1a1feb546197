/*
 * Shares a Wrap on the game's own social apps. The Chirp path builds a post, puts it at the top of
 * the feed, opens the app and lets two other accounts quote it a moment later. The Instapic path
 * adds a fixed picture to the story instead. Both ask refuseOnBreak first, before anything in
 * state changes.
 */
import { refuseOnBreak } from '../../common/career-guard';
import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { chirpTime, playerAsAuthor, postOfOthers } from '../../common/posts';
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
import type { WrapSnapshot } from './wrap';

const ANSWER_MS = 1_500;

/** Posts the story of a year on Chirp, and opens Chirp on it. */
export function postWrappedToSocial(wrap: WrapSnapshot): void {
  refuseOnBreak('social');
  // Kept in a variable because the delayed answers quote this same post.
  const post = makePost({
    ...playerAsAuthor(),
    text: textOf(wrap),
    time: chirpTime(),
    week: state.week,
    isPlayer: true,
    byGame: true,
  });
  state.posts.unshift(post);
  showToast('Shared', 'Posted to Chirp!', 'info');
  void openApp('Chirp');
  updateUI();
  later(ANSWER_MS, () => answer(wrap, post));
}

/**
 * An empty list of top songs leaves top undefined, and the line then promises more music instead
 * of naming a song.
 */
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

/**
 * Strips the post's own quote, poll, chart and comments before it is quoted, so the answers don't
 * carry nested content. The name is read from state when the answers appear, not when the player
 * shared.
 */
function answer({ year, totalStreams }: WrapSnapshot, post: ChirpPost): void {
  const {
    quotedPost: _none,
    pollData: _poll,
    chartSnapshot: _chart,
    chirpComments: _comments,
    ...quotedPost
  } = post;
  const { name } = state;
  postOfOthers(
    SPECIAL_ACCOUNTS.chartdata,
    `${name} has reached ${formatCompact(totalStreams)} career streams across platforms as of ${year}. 📈`,
    { quotedPost, time: '1m', stats: { views: 50_000, likes: 5_000, reposts: 2_000, comments: 100 } },
  );
  postOfOthers(
    { name: 'Stan Account', handle: 'stan_luv', pfp: getRandomLocalPFP() },
    `Half of those streams are me tbh. ${name} DOMINATED this year.`,
    { quotedPost, time: '2m', stats: { views: 2_000, likes: 400, reposts: 50, comments: 10 } },
  );
  updateUI();
}

/** Adds a picture to the player's Instapic story, and opens Instapic. */
export function postWrappedToInsta(): void {
  refuseOnBreak('social');
  addNewest('instapicStories', { id: nextId(), time: now(), img: STORY_PICTURE });
  showToast('Shared', 'Added to your Story!', 'info');
  void openApp('Instapic');
  updateUI();
}

/**
 * Has to be encoded, since the # of the colour would otherwise begin the fragment of the URL and
 * cut the drawing short.
 */
const STORY_PICTURE = `data:image/svg+xml,${encodeURIComponent(
  "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 400 800'><path fill='#1db954' d='M0 0h400v800H0z'/>" +
    "<text x='200' y='415' text-anchor='middle' style='font:700 52px Archivo,Arial,sans-serif'>My Wrapped</text></svg>",
)}`;
