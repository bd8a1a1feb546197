/*
 * Draws the page of one album, with its header, figures, play buttons and tracks. The album is
 * found by id on every render, and `songsToPlay` gives the single list behind the count, the sums,
 * the buttons and the rows, so these can't disagree about which songs belong to it. Tapping a row
 * or a play button visits the page of a song.
 */
import { albumCredit } from '../../../common/credits';
import { formatCompact } from '../../../core/format';
import { projectWith } from '../../../music/catalog/find';
import { songSeconds } from '../../../music/catalog/song-length';
import { songsToPlay } from '../../../music/catalog/tracks';
import { cvtGameReleaseYear } from '../../../music/release/release-date';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { textSize } from '../../../ui/text-size';
import { PlayList, TopBar } from '../pieces/buttons';
import { TRACKS, TrackRow } from '../pieces/track-row';
import { runningTime, wavePlays } from '../plays';
import look from '../soundwave.module.css';
import type { Pages } from '../way';

export function AlbumPage({ id }: Pages['album']) {
  const album = projectWith(id);
  // It has to run before the early return, because hooks must be called in the same order on every
  // render, also on one where the album is gone.
  useLeaveIfGone(album);
  if (!album) return null;
  const { title, coverArt } = album;
  // The list may be empty: the sums below start from 0, the play buttons vanish, and a line says
  // that there are no tracks.
  const tracks = songsToPlay(album);
  const [type, year] = [album.type || 'Album', cvtGameReleaseYear(album)];
  // Only exactly one track takes the singular, so an empty album reads "0 Tracks".
  const count = tracks.length === 1 ? '1 Track' : `${tracks.length} Tracks`;
  // The size of the title falls in two steps, at more than 14 and more than 30 characters: one of
  // 20 gets 30, one of 31 gets 24. The rows hide the album, as its title already stands above
  // them.
  return (
    <>
      <TopBar>
        <b>
          {type} · {year}
        </b>
      </TopBar>
      <div class="flex items-end gap-4 px-edge pt-1">
        <Cover src={coverArt} size={132} radius={0} />
        <div class="min-w-0 flex-1">
          <h1
            dir="auto"
            class={look.name}
            style={{ fontSize: textSize(title.length > 30 ? 24 : title.length > 14 ? 30 : 42) }}
          >
            {title}
          </h1>
          <p dir="auto" class={`mt-1.5 ${look.orange}`}>
            {albumCredit(album)}
          </p>
        </div>
      </div>
      <p class="px-edge pt-3 text-[13px] text-ink-2">
        {type} · {year} · {count} · {runningTime(tracks.reduce((sum, song) => sum + songSeconds(song), 0))}
      </p>
      <div class="flex items-center gap-1 px-edge py-3">
        <b class={`mr-auto text-[34px] ${look.name}`}>
          <Icon name="play" class="text-[18px]" />{' '}
          {formatCompact(tracks.reduce((sum, song) => sum + wavePlays(song), 0))}
        </b>
        <PlayList songs={tracks} />
      </div>
      {tracks.length === 0 && <p class="px-edge text-ink-2">No released tracks</p>}
      <LongList
        items={tracks}
        {...TRACKS}
        keyOf={(song) => song.id}
        label="Tracks"
        row={(song, place) => <TrackRow song={song} place={place + 1} hidesAlbum />}
      />
    </>
  );
}
