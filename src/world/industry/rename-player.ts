import { canonicalChirpHandle, refuseOfficialName } from '../../common/accounts';
import { isPlayerPost } from '../../common/posts';
import { state } from '../../core/state';
import { renamePlayerOnCharts } from '../charts/artists-on-charts';
import { withNewName } from './rename-everywhere';

/** Renames the player in their own music and posts. What others have said about them stays as it was. */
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
  renamePlayerOnCharts(renamed);
  state.name = name;
}
