/*
 * Draws one album of the Tixdal app: its cover and title, the buttons, its tracks and a closing
 * line with totals. projectAllTracks is asked once, and the stream total, the target of Play and
 * the list all come from its array. Play and the rows lead to a song's page through visit.
 */
import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { textOrName } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { projectWith } from '../../music/catalog/find';
import { releaseLabelOf } from '../../music/catalog/release-label';
import { streamsOf } from '../../music/catalog/song-totals';
import { projectAllTracks } from '../../music/catalog/tracks';
import { cvtGameReleaseYear } from '../../music/release/release-date';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { Cover } from '../../ui/cover';
import { LongList } from '../../ui/long-list';
import { textSize } from '../../ui/text-size';
import { WideButton } from '../../ui/wide-button';
import css from './listening.module.css';
import { Foot, ROWS, Row, TopBar } from './pieces';
import look from './tixdal.module.css';
import { type Pages, visit } from './way';

export function AlbumPage({ id }: Pages['album']) {
  const album = projectWith(id);
  // Stands above the return so that it also runs for a missing album, which is the case it has to
  // hear about.
  useLeaveIfGone(album);
  if (!album) return null;
  const { title, coverArt, type } = album;
  const tracks = projectAllTracks(album);
  const total = formatCompact(streamsOf(tracks));
  // Empty if the album has no tracks or its first track has no song behind it. Play then does
  // nothing.
  const first = tracks[0]?.song;
  const [year, label] = [cvtGameReleaseYear(album), releaseLabelOf(album)];
  // A title of 28 characters keeps size 38, one of 29 drops to 28. An album without a type is
  // called Album. In the list, a track without an artist shows the player's name, and one without
  // a song gets no onClick, as there is no page to open.
  return (
    <>
      <TopBar end={['Like', 'far fa-heart']}>Album</TopBar>
      <div class="px-edge pb-6">
        <div class={css.albumArt}>
          <Cover src={coverArt} size="100%" radius={2} />
        </div>
        <h1 dir="auto" class={look.thin} style={{ fontSize: textSize(title.length > 28 ? 28 : 38) }}>
          {title}
        </h1>
        <p dir="auto" class="mt-2 text-[17px]">
          {state.name}
        </p>
        <p dir="auto" class="mt-0.5 text-[13px] text-ink-2">
          {textOrName(label)}
        </p>
        <p class={`mt-3 mb-5 ${look.print}`}>
          {type || 'Album'} • {year}
        </p>
        <div class="flex gap-3">
          <WideButton look={css.play!} icon="play" onClick={() => first && visit('song', { id: first.id })}>
            Play
          </WideButton>
          <WideButton look={css.shuffle!} icon="shuffle">
            Shuffle
          </WideButton>
        </div>
      </div>
      {tracks.length === 0 && <p class="px-edge text-ink-2">No tracks added yet.</p>}
      <LongList
        items={tracks}
        {...ROWS}
        above={450}
        label="Tracks"
        row={({ song, title, artist, explicit, streams }, place) => (
          <Row
            place={place + 1}
            title={title}
            line={artist || state.name}
            isExplicit={explicit}
            figure={formatCompact(streams)}
            tag="MASTER"
            onClick={song ? () => visit('song', { id: song.id }) : undefined}
          />
        )}
      />
      <Foot
        lines={[
          sentence`${tracks.length} Tracks • ${total} Total Streams`,
          `© ${year} ${label} / Tixdal HiFi`,
        ]}
      />
    </>
  );
}
