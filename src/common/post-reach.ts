import { uniform, whole } from '../core/chance';
import type { ChirpStats } from '../core/record/chirp';
import { state } from '../core/state';
import { names } from '../data/names';

type Share = readonly [least: number, most: number];

/**
 * Shares: of the audience that sees the post, of those viewers that like it, and of the likes that turn into reposts
 * and comments.
 */
type Response = Record<keyof ChirpStats, Share>;

const TALKED_ABOUT: Response = {
  views: [0.09, 0.22],
  likes: [0.025, 0.07],
  reposts: [0.07, 0.19],
  comments: [0.025, 0.095],
};
const PASSED_OVER: Response = {
  views: [0.025, 0.06],
  likes: [0.008, 0.026],
  reposts: [0.02, 0.05],
  comments: [0.018, 0.043],
};

/** What subscribers of Chirp Blue are promised. */
const BLUE_REACH = 1.2;

/** How much further the player's posts reach. 1 without a subscription. */
const reachOfBlue = (): number => (state.chirpBlue ? BLUE_REACH : 1);

/** How many people may see a post by the player in one week. */
export const readersOfPlayer = (): number =>
  reachOfBlue() * Math.max(state.chirpFollowers, 0.08 * state.fans, 0.025 * state.listeners, 80);

/** The reach of a new post by the player. It is worked out once; later weeks add to it. */
export function reachOfPlayer(text: string): ChirpStats {
  const audience = readersOfPlayer();
  if (!chirpHasDiscussionContext(text)) return drawn(audience, PASSED_OVER);
  const momentum = 1 + Math.min(2, Math.sqrt(Math.max(0, state.buzz)) / 220);
  return drawn(audience * momentum, TALKED_ABOUT);
}

/**
 * The reach of a new post by anybody else. If their number of followers isn't known, people who follow the player see
 * it.
 */
export function reachOfOthers(audience = Math.max(1_000, 0.015 * state.fans)): ChirpStats {
  return drawn(audience, TALKED_ABOUT);
}

type Figure = readonly [least: number, more: number];

/** The reach of accounts with known figures: for each one its least value, and how much luck can add. */
export function reachFrom(views: Figure, likes: Figure, reposts: Figure, comments: Figure): ChirpStats {
  const draw = ([least, more]: Figure) => least + whole(0, more - 1);
  return { views: draw(views), likes: draw(likes), reposts: draw(reposts), comments: draw(comments) };
}

function drawn(audience: number, response: Response): ChirpStats {
  const part = (of: number, share: Share): number => Math.floor(of * uniform(...share));
  const views = Math.max(12, part(audience, response.views));
  const likes = part(views, response.likes);
  const reposts = part(likes, response.reposts);
  const comments = Math.max(1, part(likes, response.comments));
  return { views, likes, reposts, comments };
}

/** Words that make people reply. */
const CUES = new Set(names`
  hi, hey, hello, yes, no, wow, thanks, thankyou, soon, today, tonight, tomorrow, back, love, peace, soldout, music,
  album, single, song, tour, show, studio, release, dropping, coming, ready, listen, stream, fans`);

/** The cue words are English, so any text in another script counts as worth a reply. */
const OTHER_SCRIPT = /(?!\p{Script=Latin})\p{L}/u;

/** Whether a post gives people something to talk about. */
export function chirpHasDiscussionContext(value: unknown): boolean {
  const text = String(value ?? '')
    .trim()
    .toLowerCase();
  const words = text.match(/[a-z]+(?:'[a-z]+)*/g) ?? [];
  return (
    words.length > 1 ||
    /[?!#@]/.test(text) ||
    CUES.has(words[0] ?? '') ||
    OTHER_SCRIPT.test(text) ||
    namesPlayersWork(text)
  );
}

/** Whether a text in lower case mentions a song or album of the player, released or not. */
function namesPlayersWork(text: string): boolean {
  const isNamed = ({ title }: { title: string }) => Boolean(title) && text.includes(title.toLowerCase());
  return text !== '' && (state.songs.some(isNamed) || state.projects.some(isNamed));
}
