import { canonicalChirpHandle, refuseOfficialName } from '../../common/accounts';
import { isPlayerPost } from '../../common/posts';
import { state } from '../../core/state';
import { renamePlayerOnCharts } from '../charts/artists-on-charts';
import { withNewName } from './rename-everywhere';

/**
 * Renames the player in their own music, on their products and in their posts. What others have said about them stays
 * as it was.
 */
export function renamePlayer(name: string): void {
  if (name === state.name) return;
  refuseOfficialName(name);
  const own = state.posts.filter(isPlayerPost);
  const quoted = state.posts.flatMap(({ quotedPost }) => (quotedPost?.isPlayer ? [quotedPost] : []));
  for (const post of [...own, ...quoted]) {
    post.user = name;
    post.handle = canonicalChirpHandle(name);
  }
  const renamed = (credit: string) => withNewName(credit, state.name, name);
  for (const song of state.songs) {
    for (const credit of ['artist', 'mainArtist', 'artistCredit'] as const) {
      song[credit] = renamed(song[credit]);
    }
  }
  for (const album of state.projects) {
    if (album.artistCredit) album.artistCredit = renamed(album.artistCredit);
    album.participatingArtists = album.participatingArtists.map((artist) =>
      artist === state.name ? name : artist,
    );
  }
  // Discs and tapes keep what stands on them, also where the player has written nothing.
  for (const item of state.merch) {
    for (const line of ['cdLine1', 'casLine1'] as const) if (item[line] === state.name) item[line] = name;
  }
  const { activeProduction: shoot, movies } = state;
  for (const film of shoot ? [shoot, ...movies] : movies) if (film.isOwnProduction) film.director = name;
  renamePlayerOnCharts(name);
  state.name = name;
}
