/*
 * Draws the page of one album: a bar with type and year, the cover and title, the figures and the
 * list of tracks. The album is looked up by its id on every render, and `songsOn` gives the one
 * list from which the count, the running time, the plays, the play buttons and the rows are all
 * made.
 */
import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { projectWith } from '../../music/catalog/find';
import { cvtGameReleaseYear } from '../../music/release/release-date';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { LongList } from '../../ui/long-list';
import { textSize } from '../../ui/text-size';
import { PlayList, Round, say, TopBar } from './buttons';
import { playsOnAlbum, runningTime, songsOn } from './plays';
import look from './soundwave.module.css';
import { TRACKS, TrackRow } from './track-row';
import type { Pages } from './way';

export function AlbumPage({ id }: Pages['album']) {
  const album = projectWith(id);
  // This hook has to stay above the early return, since hooks must run in the same order on every
  // render.
  useLeaveIfGone(album);
  if (!album) return null;
  const { title, coverArt } = album;
  // Only released songs are in here, by track number and then by id, so unreleased ones add
  // nothing to the figures either.
  const tracks = songsOn(album);
  // A project without a type is called an album.
  const [type, year] = [album.type || 'Album', cvtGameReleaseYear(album)];
  // The running time comes from the number of tracks alone: five of them show "17:30". Longer
  // titles get smaller letters: 42 up to 14 characters, 30 up to 30, and 24 beyond.
  return (
    <>
      <TopBar>
        <b>
          {type} · {year}
        </b>
      </TopBar>
      <div class="flex items-end gap-4 px-edge pt-1">
        <Cover src={coverArt} size={120} radius={0} />
        <div class="min-w-0 flex-1">
          <h1
            dir="auto"
            class={look.name}
            style={{ fontSize: textSize(title.length > 30 ? 24 : title.length > 14 ? 30 : 42) }}
          >
            {title}
          </h1>
          <p dir="auto" class={`mt-1.5 ${look.orange}`}>
            {state.name}
          </p>
        </div>
      </div>
      <p class="px-edge pt-3 text-[13px] text-ink-2">
        {type} · {year} · {tracks.length} Tracks · {runningTime(tracks.length)}
      </p>
      <div class="flex items-center gap-1 px-edge py-3">
        <b class={`mr-auto text-[34px] ${look.name}`}>
          <Icon name="play" class="text-[18px]" /> {formatCompact(playsOnAlbum(tracks))}
        </b>
        <Round label="Album options" icon="ellipsis" onClick={() => say('Album options')} />
        <PlayList songs={tracks} says={sentence`Playing ${title}...`} />
      </div>
      {tracks.length === 0 && <p class="px-edge text-ink-2">No released tracks</p>}
      <LongList
        items={tracks}
        {...TRACKS}
        keyOf={(song) => song.id}
        label="Tracks"
        row={(song, place) => <TrackRow song={song} place={place + 1} on={album} />}
      />
    </>
  );
}
