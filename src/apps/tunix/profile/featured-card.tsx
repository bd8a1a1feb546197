/*
 * Draws the featured album or playlist as one wide button that opens its collection page.
 * `featured` looks up the stored choice, and `factsOf` brings both kinds into one shape, so the
 * markup needs no cases.
 */
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { albumTracks } from '../album-tracks';
import { NO_PICTURE } from '../pieces/card';
import { visit } from '../way';
import { type Featured, featured } from './featured';
import css from './profile.module.css';

/** What the player wants visitors to see first. */
export function FeaturedCard() {
  const shown = featured();
  // Null covers both an empty slot and a choice that can't be found at the moment.
  if (!shown) return null;
  const { kind, title, coverArt, songs, of } = factsOf(shown);
  return (
    <button type="button" class={css.featured} onClick={() => visit('collection', { of })}>
      <Cover src={coverArt || state.avatar} size={112} radius={3} instead={NO_PICTURE} />
      <span class="min-w-0 flex-1">
        <span class={css.kind}>{kind}</span>
        <span dir="auto" class={css.featuredTitle}>
          {title}
        </span>
        <span class="small">{sentence`${songs} songs`}</span>
      </span>
    </button>
  );
}

/**
 * The prefix in `of` tells the collection page the kind: `album:` or `user:`.
 */
function factsOf({ album, playlist }: Featured) {
  if (album) {
    const { id, title, coverArt } = album;
    return { kind: 'FEATURED ALBUM', title, coverArt, songs: albumTracks(album).length, of: `album:${id}` };
  }
  // Only a playlist can be left here, since `Featured` holds exactly one of the two.
  const { id, title, coverArt, songIds } = playlist;
  return { kind: 'FEATURED PLAYLIST', title, coverArt, songs: songIds.length, of: `user:${id}` };
}
