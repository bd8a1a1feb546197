import { handleOf } from '../../../common/accounts';
import { soothe } from '../../../common/chirp-relations';
import { addPostToFeed } from '../../../common/posts';
import { keepInCareer } from '../../../core/keep-in-career';
import { saveGame } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { later } from '../../../core/this-career';

interface ChirpTopicFields {
  /** The topics of this week's posts. They are stored, because posts can be deleted. */
  chirpTopics?: { week: number; tags: string[] };
  /** The week in which the player last thanked the fans. */
  fansThankedWeek?: number;
}

declare module '../../../core/record/career' {
  interface Career extends ChirpTopicFields {}
}

keepInCareer<ChirpTopicFields>({ 'chirpTopics.tags': { holds: 'texts' } });

/** A possible topic of a post, and its effect on the career. */
interface Topic {
  tag: string;
  label: string;
  /** The song to promote, if it is about one. */
  title?: string;
  effect?: () => void;
}

const SONG = 'song:';

/** After this many weeks, fans are touched again by a thank-you. Otherwise one a week would double them in 16 months. */
const TOUCHED = 12;
const freshnessOfThanks = (): number =>
  Math.min(1, (state.week - (state.fansThankedWeek ?? Number.NEGATIVE_INFINITY)) / TOUCHED);

const CAREER_MOVES: readonly Topic[] = [
  { tag: 'tour', label: '🚌 Tour Update' },
  {
    tag: 'beef',
    label: '🔥 Start Beef (Risky +10 Buzz)',
    effect() {
      state.buzz += 10;
      later(2_000, gossip);
    },
  },
  {
    tag: 'gratitude',
    label: '🙏 Thank the Fans (+Fans)',
    effect() {
      state.fans += Math.floor(state.fans * 0.01 * freshnessOfThanks()) + 10;
      state.fansThankedWeek = state.week;
    },
  },
  { tag: 'studio', label: '🎤 In the Studio' },
  {
    tag: 'apology',
    label: '😔 Public Apology (Fix Rep)',
    effect() {
      state.buzz = Math.max(0, state.buzz);
      soothe(10);
    },
  },
  {
    tag: 'flex',
    label: '💎 Flex Wealth (+Buzz)',
    effect() {
      state.buzz += 5;
    },
  },
  { tag: 'cryptic', label: '👁️ Cryptic Message' },
  { tag: 'collab', label: '🤝 Tease Collab' },
];

/** The topics that the composer offers: a general thought, a released song, or a career move. */
export function topics(): Topic[] {
  const songs = state.songs.filter(isReleased);
  return [
    { tag: '', label: '💭 General Thought' },
    ...songs.map(({ title }) => ({ tag: SONG + title, label: `🎵 Promote: ${title}`, title })),
    ...CAREER_MOVES,
  ];
}

const effectOf = (tag: string) => CAREER_MOVES.find((move) => move.tag === tag)?.effect;

const topicsOfWeek = (): string[] => (state.chirpTopics?.week === state.week ? state.chirpTopics.tags : []);

/** Whether another post about this would bring nothing. Otherwise players could thank their fans a hundred times. */
export const isSpent = (tag: string): boolean =>
  topicsOfWeek().includes(tag) && (tag.startsWith(SONG) || effectOf(tag) !== undefined);

/** Each topic has its effect once a week. */
export function actOnTopic(tag: string): void {
  if (tag.startsWith(SONG)) {
    promoteSong(tag);
  } else if (!isSpent(tag)) {
    effectOf(tag)?.();
    spend(tag);
  }
}

function spend(tag: string): void {
  state.chirpTopics = { week: state.week, tags: [...topicsOfWeek(), tag] };
}

/** The first post about a song in a week brings buzz. Each counts as promotion of the first song with that title. */
export function promoteSong(tag: string): void {
  if (!tag.startsWith(SONG)) return;
  if (!isSpent(tag)) {
    state.buzz += 2;
    spend(tag);
  }
  const song = state.songs.find(({ title }) => title === tag.slice(SONG.length));
  if (!song) return;
  song.chirpTeaserCount = (song.chirpTeaserCount ?? 0) + 1;
  song.chirpPromoCount = (song.chirpPromoCount ?? 0) + 1;
  song.promotionCounts = { ...song.promotionCounts, chirp: (song.promotionCounts?.chirp ?? 0) + 1 };
}

/** The gossip press reports the player's post. It appears the next time the feed is opened. */
function gossip(): void {
  const handle = handleOf(state.name);
  addPostToFeed('SMZ', `DRAMA ALERT: @${handle} is throwing shots on Chirp today. Developing story.`, {
    isPlayer: false,
  });
  saveGame();
}
