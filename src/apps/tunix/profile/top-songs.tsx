/*
 * Lays the most played songs out in columns of three rows, or says that nothing is released yet.
 */
import { Growing } from '../../../ui/growing';
import { Row } from '../pieces/row';
import css from './profile.module.css';
import { topSongs } from './showcase';

const A_GROUP = 3;

/** The most played songs, in groups that are pushed sideways. */
export function TopSongs() {
  const songs = topSongs();
  // Seven songs make ceil(7 / 3) = 3 groups of 3, 3 and 1. No group is ever empty, so the key can
  // rely on its first song.
  const groups = Array.from({ length: Math.ceil(songs.length / A_GROUP) }, (_, place) =>
    songs.slice(place * A_GROUP, (place + 1) * A_GROUP),
  );
  return (
    <section class={css.topSongs}>
      <h2>Top Songs</h2>
      {groups.length === 0 ? (
        <p class="px-edge pt-2 text-ink-2">No released songs yet.</p>
      ) : (
        <div class={css.groups}>
          <Growing onePhone={2}>
            {groups.map((group) => (
              <div key={group[0]!.id}>
                {group.map((song) => (
                  <Row key={song.id} track={song} />
                ))}
              </div>
            ))}
          </Growing>
        </div>
      )}
    </section>
  );
}
