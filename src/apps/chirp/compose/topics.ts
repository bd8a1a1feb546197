import { handleOf } from '../../../common/accounts';
import { addPostToFeed } from '../../../common/posts';
import { saveGame } from '../../../core/page';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { later } from '../../../core/this-career';

/** A possible topic of a post, and its effect on the career. */
interface Topic {
  tag: string;
  label: string;
  /** The song to promote, if it is about one. */
  title?: string;
  effect?: () => void;
}

const SONG = 'song:';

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
      state.fans += Math.floor(state.fans * 0.01) + 10;
    },
  },
  { tag: 'studio', label: '🎤 In the Studio' },
  {
    tag: 'apology',
    label: '😔 Public Apology (Fix Rep)',
    effect() {
      state.buzz = Math.max(0, state.buzz);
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
  const songs = releasedSongs();
  return [
    { tag: '', label: '💭 General Thought' },
    ...songs.map(({ title }) => ({ tag: SONG + title, label: `🎵 Promote: ${title}`, title })),
    ...CAREER_MOVES,
  ];
}

export function actOnTopic(tag: string): void {
  if (tag.startsWith(SONG)) promoteSong(tag);
  else CAREER_MOVES.find((move) => move.tag === tag)?.effect?.();
}

/** Every post about a song brings buzz, and counts as promotion of the first song with that title. */
export function promoteSong(tag: string): void {
  if (!tag.startsWith(SONG)) return;
  state.buzz += 2;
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
