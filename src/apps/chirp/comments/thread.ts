import { chirpHasDiscussionContext } from '../../../common/post-reach';
import { isPlayerPost } from '../../../common/posts';
import { type Conversation, conversationIn } from '../../../common/read-lately';
import { worded } from '../../../common/worded';
import { seeded } from '../../../core/chance';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { names } from '../../../data/names';
import { COMMENT_ENGINE, normalizeChirpLowSignalPost } from '../low-signal-post';
import { type Answers, answersTo } from './answers';
import { COMMENTS } from './answers.data';
import { PEOPLE } from './people.data';
import { chirpSubject } from './subject';

type Draw = () => number;

/** A post counts more comments than its thread shows. */
const MOST = 18;
const MOST_ON_NOTHING = 3;
const MOST_ON_ANYTHING = 5;
/** Attempts for each comment that is still missing, because people may have nothing new to say. */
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
  const answers = saysSomething
    ? answersTo(about, post)
    : { lists: [COMMENTS.lowSignal], moods: [], words: {}, least: MOST_ON_NOTHING };
  const conversation = conversationIn(`under ${post.id}`);
  const seen = new Set(thread.map(({ text }) => text.toLowerCase()));
  for (let tries = 0; thread.length < wanted && tries < TRIES * wanted; tries++) {
    const luck = draw();
    const answer = comment(post, thread.length, draw);
    const text =
      takeUp(thread, answers, luck, conversation) ??
      said(answers, answer.handle, luck, conversation, thread.length < answers.least);
    if (text === undefined) break;
    if (seen.has(text.toLowerCase())) continue;
    seen.add(text.toLowerCase());
    thread.push({ ...answer, text, relevance: about.type });
  }
  return thread;
}

/** Under good news, every sixth comment answers another one. */
const EACH = 6;

function takeUp(
  thread: readonly ChirpComment[],
  { moods }: Answers,
  luck: number,
  conversation: Conversation,
): string | undefined {
  if (thread.length % EACH !== EACH - 1 || !moods.includes('cheers')) return undefined;
  const other = thread[Math.floor(luck * thread.length)]!;
  const lines = conversation.newOf(COMMENTS.eachOther);
  const line = lines[Math.floor(luck * lines.length)];
  if (!line || other.isPlayer) return undefined;
  conversation.say(line);
  return worded(line, { other: other.handle });
}

/** What this account answers. Nothing if it has nothing new to say and enough people have answered. */
function said(
  { lists, moods, words }: Answers,
  handle: string,
  luck: number,
  conversation: Conversation,
  hasToSpeak: boolean,
): string | undefined {
  const manner = mannerOf(handle);
  const own = manner ? moods.map((mood) => manner[mood]) : [];
  const newIn = (all: Answers['lists']) => all.map(conversation.newOf).filter(({ length }) => length > 0);
  const open = newIn(own).length > 0 ? newIn(own) : newIn(lists);
  const place = luck * open.length;
  const list = open[Math.floor(place)];
  const line = list
    ? list[Math.floor((place % 1) * list.length)]
    : hasToSpeak && conversation.oldestOf(lists.flat());
  if (!line) return undefined;
  conversation.say(line);
  return worded(line, words);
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

/** Half of the accounts write in the manner of the place where they live, and each of them always does. */
function mannerOf(handle: string) {
  const first = FIRST.find((name) => handle.startsWith(name));
  const isLocal = first && SECOND.indexOf(handle.slice(first.length).replace(/\d+$/, '')) % 2 === 0;
  return isLocal ? PEOPLE[first as keyof typeof PEOPLE] : undefined;
}

export function generatedHandle(place: number, draw: Draw): { handle: string; name: string } {
  const first = FIRST[(place + Math.floor(draw() * FIRST.length)) % FIRST.length]!;
  const second = SECOND[(3 * place + Math.floor(draw() * SECOND.length)) % SECOND.length]!;
  const handle = `${first}${second}${10 + Math.floor(draw() * 89)}`;
  return { handle, name: handle[0]!.toUpperCase() + handle.slice(1) };
}
