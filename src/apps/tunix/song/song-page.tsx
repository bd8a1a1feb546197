/*
 * Draws one song as a player in full size. SongPage finds the song by its id among those on Tunix
 * and hands it to NowPlaying, which keeps the play button's state to itself; the queue isn't
 * touched. Most buttons just show a toast, while sharing spends energy and the options sheet leads
 * to other pages. The times under the cover are fixed text.
 */
import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { open, showToast } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { playsOfSong } from '../../../core/record/streams';
import { state } from '../../../core/state';
import { projectWith } from '../../../music/catalog/find';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { SheetRow } from '../../../ui/sheet-row';
import { songsOnTunix } from '../../../world/charts/tunix-charts';
import { RoundButton } from '../pieces/round-button';
import look from '../tunix.module.css';
import { visit, way } from '../way';
import { shareTunixSong } from './share-song';
import css from './song.module.css';

/** One of the player's songs in full size, as it plays. Its options lead to where it can be taken down. */
export function SongPage({ id }: { id: number }) {
  // Looked up on each drawing, so a song that is no longer on Tunix gives undefined here and the
  // page draws nothing.
  const song = songsOnTunix().find((each) => each.id === id);
  // Called before the return and whether or not there is a song, as hooks must run in the same
  // order each time.
  useLeaveIfGone(song);
  return song ? <NowPlaying song={song} /> : null;
}

function NowPlaying({ song }: { song: Song }) {
  // Starts paused. It only changes the button and the class of the cover.
  const [isPlaying, play] = useState(false);
  const album = song.project ? projectWith(song.project) : undefined;
  // The song's own cover wins, then the album's. With neither, a note icon is drawn and the
  // backdrop is left out.
  const cover = song.coverArt || album?.coverArt;
  const say = (what: string) => showToast('Tunix', what, 'info');
  const options = () => {
    say('Options');
    openSheet('Options', Options, { id: song.id, project: song.project });
  };
  // Leads to the album rather than to wherever the player came from. A single, or a song whose
  // album isn't out, leads to the profile tab instead.
  const back = () => {
    if (!album || !isReleased(album)) return way.goToTab('profile');
    // Leaves the song before the album opens, so that going back from the album doesn't return
    // here.
    way.stepBack();
    visit('collection', { of: `album:${album.id}` });
  };
  // Sharing throws when the energy is too low, so the second toast appears only after a share that
  // was paid for.
  const share = () => {
    shareTunixSong(song.title);
    say('Shared!');
  };
  return (
    <div class={css.page}>
      {cover && <img src={cover} alt="" class={`picture-glow ${css.backdrop}`} />}
      <header class={css.bar}>
        <RoundButton label="Back" icon="chevron-left" onClick={back} />
        <h1>Now Playing</h1>
        <RoundButton label="Options" icon="ellipsis" onClick={options} />
      </header>
      <div id="tunix-art" class={`${css.art} ${isPlaying ? css.isPlaying : ''}`}>
        {cover ? <Cover src={cover} size="100%" radius={4} /> : <Icon name="music" class={css.note} />}
      </div>
      <div class={css.facts}>
        <div class="min-w-0 flex-1">
          <h2 dir="auto" class="truncate">
            {song.title}
          </h2>
          <p dir="auto" class="truncate font-[600] text-[16px]">
            {artistLine(song)}
          </p>
          <p class="small">{[song.genre || state.genre || 'Pop', yearOf(song), 'Lossless'].join(' • ')}</p>
        </div>
        <Heart />
      </div>
      <div class={css.time}>
        <i />
        <span>1:12</span>
        <span>-2:18</span>
      </div>
      <div class={css.controls}>
        <RoundButton label="Shuffle" icon="shuffle" onClick={() => say('Shuffle on')} />
        <button
          type="button"
          id="tunix-play-btn"
          aria-pressed={isPlaying}
          class={css.play}
          onClick={() => play(!isPlaying)}
        >
          <Icon name={isPlaying ? 'pause' : 'play'} />
          Play
        </button>
        <RoundButton label="Save" icon="plus" onClick={() => say('Song saved!')} />
      </div>
      <footer class={css.foot}>
        <RoundButton label="Share" icon="arrow-up-from-bracket" onClick={share} />
        <p>
          <span aria-hidden="true">▶ </span>
          <b class="figure">{formatCompact(playsOfSong(song, 'apple', 25))}</b>{' '}
          <span class="label">PLAYS</span>
        </p>
        <Heart />
      </footer>
    </div>
  );
}

/** Every song has two of them. Nothing comes of it. */
const Heart = () => <RoundButton label="Like" icon="far fa-heart" />;

/**
 * An artist stored on the song wins. Otherwise a feature with a named partner reads "player ft.
 * partner", and everything else carries the player's name alone.
 */
const artistLine = ({ artist, isFeature, collabArtist }: Song): string =>
  artist || (isFeature && collabArtist?.name ? `${state.name} ft. ${collabArtist.name}` : state.name);

/**
 * Takes the first four digits in a row: "2031-05-02" gives 2031. Without such digits, the year of
 * the career's current date stands in.
 */
const yearOf = ({ releaseDate }: Song): string =>
  /\d{4}/.exec(String(releaseDate ?? ''))?.[0] ?? String(state.date.getFullYear());

/**
 * Reads the album when the sheet is drawn. Its row appears only if the song has a project and that
 * album is released.
 */
function Options({ id, project }: Pick<Song, 'id' | 'project'>) {
  const album = project ? projectWith(project) : undefined;
  const row = (icon: string, label: string, go: () => void) => (
    <SheetRow
      icon={icon}
      value={label}
      chevron
      onClick={() => {
        // Closes the sheet before leaving, so it doesn't stay over the next page.
        closeBottomSheet();
        go();
      }}
    />
  );
  return (
    <div class={look.look}>
      {album &&
        isReleased(album) &&
        row('compact-disc', 'Go to album', () => visit('collection', { of: `album:${album.id}` }))}
      {row('user', 'Go to artist', () => visit('profile'))}
      {row('chart-line', 'Song details', () => open('showSongDetails', { id }))}
    </div>
  );
}
