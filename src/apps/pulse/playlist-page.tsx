/*
 * Shows one of Pulse's playlists: its picture and name, two buttons, and the tracks in shuffled
 * order. The id from the route finds the playlist, and the number of the player's songs on it
 * decides when the tracks are drawn up again. Play leads to the page of the first track, Pitch
 * asks for the pitch modal for this playlist.
 */
import { useMemo } from 'preact/hooks';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { asNamed } from '../../i18n/in-language';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { LongList } from '../../ui/long-list';
import { WholeWords } from '../../ui/whole-words';
import { WideButton } from '../../ui/wide-button';
import { playlistTracks } from './catalogue';
import { CloseButton, TopBar } from './pieces/top-bar';
import { TRACKS, TrackRow } from './pieces/track-row';
import { pulsePlaylistWith } from './playlists.data';
import css from './playlists.module.css';
import look from './pulse.module.css';
import { type Pages, visit } from './way';

export function PlaylistPage({ id }: Pages['playlist']) {
  const playlist = pulsePlaylistWith(id);
  // Like the hook below, it has to run before the early return, because hooks must be called in
  // the same order on each render.
  useLeaveIfGone(playlist);
  // Shuffled when the page opens, and when the curators have taken a song.
  const mine = state.songs.filter(({ pulsePlaylists }) => pulsePlaylists.includes(id)).length;
  // Without the memo, each redraw could put the rows in another order and Play would lead to
  // another song. `mine` is a key because an accepted pitch raises it by one while the page is
  // open.
  const tracks = useMemo(() => (playlist ? playlistTracks(playlist) : []), [id, mine]);
  if (!playlist) return null;
  // The two colours are joined for the CSS gradient: `#ff0050, #00f2ea` for Pulse Hits.
  const { name, desc, img, color } = playlist;
  // Undefined if there are no tracks, which disables Play. That is why its handler may use
  // `first!`.
  const [first] = tracks;
  return (
    <>
      <TopBar back="Discover" title={name}>
        <CloseButton />
      </TopBar>
      <header
        class={css.head}
        style={{
          background: `linear-gradient(transparent 40%, black), linear-gradient(160deg, ${color.join(', ')})`,
        }}
      >
        <img class="fills-frame" src={img} alt="" draggable={false} />
        <h1 class={`${look.loud} ${css.name}`}>
          <WholeWords>{asNamed(name)}</WholeWords>
        </h1>
        <p class="mt-3">
          <span class={look.sticker}>Pulse Curated</span>
        </p>
        <p class="mt-2 font-[600]">{desc}</p>
      </header>
      <div class={css.actions}>
        <WideButton look={look.plain!} disabled={!first} onClick={() => visit('song', { id: first!.id })}>
          Play
        </WideButton>
        <WideButton look={look.button!} onClick={() => open('openPulsePitchModal', { playlistId: id })}>
          Pitch
        </WideButton>
      </div>
      <LongList
        items={tracks}
        {...TRACKS}
        above={290}
        label={name}
        row={(track, place) => <TrackRow track={track} place={place + 1} hasDots />}
      />
    </>
  );
}
