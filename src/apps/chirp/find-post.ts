import type { ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';

const MOST = 1_000;

/** The posts drawn last, by id. Some exist only on the screen until the player does something with them. */
const drawn = new Map<string, ChirpPost>();

/** Every card that is drawn tells its post, so that a tap on it finds it. */
export function rememberDrawnPost(post: ChirpPost): void {
  const id = String(post.id);
  drawn.delete(id);
  drawn.set(id, post);
  if (drawn.size > MOST) drawn.delete(drawn.keys().next().value!);
}

/** The post with that id, which may have come back from the page as text. */
export function getChirpPostById(id: number | string): ChirpPost | undefined {
  const wanted = String(id);
  return state.posts.find((post) => String(post.id) === wanted) ?? drawn.get(wanted);
}
