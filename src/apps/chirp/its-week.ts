/*
 * Moves the player's Chirp account and the posts in the feed one week on. `readChirp` first adds
 * new followers, then gives every post up to ten weeks old more views, likes, reposts and
 * comments. The player's posts draw on their audience, buzz and new songs, while other posts grow
 * from the views they already have. All results are added to the shared state, so each call counts
 * as another week.
 */
import { readersOfPlayer } from '../../common/post-reach';
import { uniform } from '../../core/chance';
import type { ChirpPost } from '../../core/record/chirp';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { ageOf, newFollowers } from '../../sim/week/apps-week';
import type { Week } from '../../sim/week/week';

export function readChirp(week: Week): void {
  const posts = state.posts.filter((post) => post.isPlayer && ageOf(post.week) <= 4).length;
  state.chirpFollowers += newFollowers('chirp', { posts, perPost: 60, perBuzz: 5 }, week);
  // A song without a release week gets -9, which makes it too old to be news.
  const hasNews = state.songs.some((song) => isReleased(song) && ageOf(releaseWeekOf(song) || -9) <= 1);
  for (const post of state.posts) if (ageOf(post.week) <= 10) read(post, hasNews);
}

function read(post: ChirpPost, hasNews: boolean): void {
  const age = ageOf(post.week);
  // The table covers ages 0 to 2. Age 3 gives 0.55 ** 3, about 0.17, and from age 7 on the floor
  // of 0.025 holds.
  const decay = [1, 0.48, 0.23][age] ?? Math.max(0.025, 0.55 ** age);
  const { stats } = post;
  const reach = post.isPlayer ? ownReach(decay, hasNews) : othersReach(stats.views, decay);
  stats.views += reach.views;
  stats.likes += reach.likes;
  // In `reach`, reposts and comments are shares of the new likes, not counts: 100 likes at 0.12
  // add 12 reposts.
  stats.reposts += Math.floor(reach.likes * reach.reposts);
  stats.comments += Math.floor(reach.likes * reach.comments);
}

/** With a new song out, more people look at what the artist writes. */
function ownReach(decay: number, hasNews: boolean) {
  const { buzz } = state;
  const audience = readersOfPlayer();
  // A buzz of 36,100 has the root 190 and doubles the views. The factor can't exceed 3.5.
  const momentum = 1 + Math.min(2.5, Math.sqrt(buzz) / 190);
  const views = audience * uniform(0.08, 0.22) * decay * momentum * (hasNews ? 1.35 : 1);
  const likeRate = Math.min(0.11, 0.025 + uniform(0, 0.045) + Math.min(0.025, buzz / 200_000));
  const seen = Math.max(4, Math.floor(views));
  return {
    views: seen,
    likes: Math.max(1, Math.floor(seen * likeRate)),
    reposts: uniform(0.07, 0.2),
    comments: uniform(0.025, 0.1),
  };
}

/** Posts of other accounts have a reach that doesn't depend on the player. */
function othersReach(seenSoFar: number, decay: number) {
  // A post without views is treated as if it had 1,000, so it can start to grow.
  const views = Math.floor(Math.max(100, seenSoFar || 1_000) * uniform(0.006, 0.018) * decay);
  return { views, likes: Math.floor(views * uniform(0.025, 0.06)), reposts: 0.12, comments: 0.06 };
}
