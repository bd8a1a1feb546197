/*
 * Suggests a first post about a song. The invitation disappears once any post of the player
 * carries a topic, even one that isn't a song.
 */
import { isOnChirp } from '../../../common/chirp-account';
import { isPlayerPost } from '../../../common/posts';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { ownSongs } from '../../../music/catalog/ownership';
import type { Invitation } from '../../../shell/features';

/** Invites artists who have music out and have never written about it. */
export function worthSaying(): Invitation | undefined {
  const song = ownSongs().find(isReleased);
  if (!song || !isOnChirp() || state.posts.some((post) => isPlayerPost(post) && post.topicTag))
    return undefined;
  return {
    call: '',
    advice: {
      name: 'Say it on Chirp',
      why: sentence`Your first post about a song brings buzz every week. Tell people about “${song.title}”.`,
      // The tag needs the same `song:` prefix and exact title as in the topic list; otherwise the
      // composer wouldn't select the song and `promoteSong` wouldn't count it.
      go: () => open('openXCompose', { tag: `song:${song.title}` }),
    },
  };
}
