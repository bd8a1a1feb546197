import { chirpHasDiscussionContext } from '../../../common/post-reach';
import { isPlayerPost } from '../../../common/posts';
import { seeded } from '../../../core/chance';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { names } from '../../../data/names';
import { COMMENT_ENGINE, normalizeChirpLowSignalPost } from './low-signal-post';
import { commentPool } from './pool';
import { POOLS } from './pools.data';
import { chirpSubject } from './subject';

type Draw = () => number;

/** A post counts more comments than its thread shows. */
const MOST = 18;
const MOST_ON_NOTHING = 3;
const MOST_ON_ANYTHING = 5;
/** Attempts for each comment, because a line may stand in the thread already. */
const TRIES = 20;

/**
 * Returns the comments under a post of the player and adds missing ones up to its comment count. They depend only on
 * the post, its text and the week, so the same post always has the same thread. Posts of others have none.
 */
export function ensureChirpComments(post: ChirpPost): ChirpComment[] {
  if (!isPlayerPost(post)) return [];
  normalizeChirpLowSignalPost(post);
  post.chirpComments ??= [];
  if ((post.chirpCommentEngineVersion ?? 0) < COMMENT_ENGINE) {
    post.chirpComments = post.chirpComments.filter(({ isPlayer }) => isPlayer);
    post.chirpCommentEngineVersion = COMMENT_ENGINE;
  }
  const thread = post.chirpComments;
  const about = chirpSubject(post);
  const saysSomething = chirpHasDiscussionContext(post.text);
  const most = !saysSomething ? MOST_ON_NOTHING : about.type === 'general' ? MOST_ON_ANYTHING : MOST;
  const wanted = Math.min(post.stats.comments, most);
  if (thread.length >= wanted) return thread;

  const draw = seeded(`chirp-comments-v3:${post.id}:${post.text}:${state.week}`);
  const pool = saysSomething ? commentPool(about) : POOLS.lowSignal;
  const seen = new Set(thread.map(({ text }) => text.toLowerCase()));
  for (let tries = 0; thread.length < wanted && tries < TRIES * wanted; tries++) {
    const text = pool[Math.floor(draw() * pool.length)]!;
    if (seen.has(text.toLowerCase())) continue;
    seen.add(text.toLowerCase());
    thread.push({ ...comment(post, thread.length, draw), text, relevance: about.type });
  }
  return thread;
}

/** Draws the random numbers always in the same order. Another order would change the threads of stored posts. */
function comment(
  { id, week = state.week, stats }: ChirpPost,
  place: number,
  draw: Draw,
): Omit<ChirpComment, 'text'> {
  const { handle, name } = generatedHandle(place, draw);
  const postLikes = Math.max(1, stats.likes);
  const views = Math.max(postLikes, stats.views);
  const ceiling = Math.max(4, Math.floor(Math.max(postLikes * 0.12, Math.sqrt(views) * 2.2)));
  const likes = Math.floor(ceiling * (0.16 + draw() * 0.76));
  const number = Math.floor(draw() * 1_000_000);
  const marks = { pinned: false, hidden: false, restricted: false, replies: [] };
  return { id: `${id}-c${place}-${number}`, user: name, handle, likes, week, ...marks };
}

const FIRST = names`ari, nova, melo, syd, kai, luna, rico, zay, nia, ivy, jay, lex, reo, sol, mina, taye`;
const SECOND = names`
  waves, archive, daily, room, notes, era, files, verse, vision, radio, online, talks, world, sound`;

export function generatedHandle(place: number, draw: Draw): { handle: string; name: string } {
  const first = FIRST[(place + Math.floor(draw() * FIRST.length)) % FIRST.length]!;
  const second = SECOND[(3 * place + Math.floor(draw() * SECOND.length)) % SECOND.length]!;
  const handle = `${first}${second}${10 + Math.floor(draw() * 89)}`;
  return { handle, name: handle[0]!.toUpperCase() + handle.slice(1) };
}
