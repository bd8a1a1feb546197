/*
 * Draws the part of a song's page that lists its credits and facts, followed by the lyrics in a
 * fold if there are some. The rows are built from the song through small helpers, and the saved
 * films are searched for one that uses the song.
 */
import { sameId } from '../../core/ids';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { formatVideoDuration } from '../../data/video-formats';
import { inSense } from '../../i18n/in-language';
import { FactList } from '../../ui/fact-list';
import { Fold } from '../../ui/fold';
import { Section } from '../../ui/section';
import { NOT_RECORDED } from '../analytics/figures/saved-date';
import { releaseLabelOf } from '../catalog/release-label';
import { artistOf, guestLine, producersOf, writersOf } from '../catalog/song-facts';

/** The people who made the song, and its genre and themes. */
export function Credits({ song }: { song: Song }) {
  // The text form isn't part of the Song type, hence the cast. It wins over the seconds, and 0
  // seconds counts as not recorded.
  const { duration, durationSeconds } = song as Song & { duration?: string };
  // The first film that matches is taken. Without one, its row is left out instead of showing a
  // placeholder.
  const film = state.movies.find(({ soundtrackSongId }) => sameId(soundtrackSongId, song.id));
  // The fallbacks use || because an empty string must also count as missing: namesOf gives one for
  // an empty list, and then the single theme is tried.
  return (
    <Section label="Metadata" title="Credits & identity">
      <FactList
        facts={[
          ['Artist', artistOf(song) || NOT_RECORDED],
          ['Featured artists', guestLine(song) || inSense('None', 'artists')],
          ['Writers', writersOf(song) || NOT_RECORDED],
          ['Producer', producersOf(song) || NOT_RECORDED],
          ['Genre', song.genre || NOT_RECORDED],
          ['Themes', namesOf(song.themes) || song.theme || NOT_RECORDED],
          ['Duration', duration || (durationSeconds ? formatVideoDuration(durationSeconds) : NOT_RECORDED)],
          ['Label', releaseLabelOf(song)],
          ['Explicit', song.explicit ? 'Yes' : 'No'],
          ...(film ? [['Soundtrack', film.title] as const] : []),
        ]}
      />
      {song.lyrics && (
        <Fold title="Lyrics">
          {() => (
            <p dir="auto" class="whitespace-pre-line break-words pb-3 text-ink-2">
              {song.lyrics}
            </p>
          )}
        </Fold>
      )}
    </Section>
  );
}

/** The names in a list. In older careers, some entries are plain text. */
const namesOf = (entries: readonly unknown[] | undefined): string =>
  (entries ?? [])
    .map((entry) => (typeof entry === 'string' ? entry : (entry as { name?: string } | null)?.name))
    .filter(Boolean)
    .join(', ');
