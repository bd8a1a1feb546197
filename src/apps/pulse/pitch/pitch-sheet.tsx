/*
 * Lets the player choose a song for one playlist. `openPitch` looks up the playlist and the songs
 * that it can still be offered, and shows the sheet only if there are some. A tap on a song closes
 * the sheet and submits the pitch, and only then is the energy paid.
 */
import { showToast } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { LongList } from '../../../ui/long-list';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { type PulsePlaylist, pulsePlaylistWith } from '../playlists.data';
import look from '../pulse.module.css';
import { PITCH, pitchableSongs, submitPulsePitch } from './pitch';
import css from './pitch.module.css';

export function openPitch(playlistId: string): void {
  const playlist = pulsePlaylistWith(playlistId);
  // An unknown id opens nothing and shows no message.
  if (!playlist) return;
  const songs = pitchableSongs(playlist);
  if (songs.length > 0) showModal(sentence`Pitch to ${playlist.name}`, PitchSheet, { playlist, songs });
  else showToast('Error', 'No new or recent songs to pitch!', 'error');
}

/** What the curators of a playlist expect, and the songs that can be offered to them. A tap on one sends it. */
function PitchSheet({ playlist, songs }: { playlist: PulsePlaylist; songs: readonly Song[] }) {
  // Sets the colour of the figure: 85 counts as strict, 75 as picky, 50 as neither. The limits
  // themselves fall to the milder side, so 80 is still picky.
  const { difficulty } = playlist;
  const pitch = ({ id }: Song) => {
    // Comes first because `submitPulsePitch` throws if there is too little energy. The other way
    // round, the sheet would stay open then.
    closeModal();
    submitPulsePitch(playlist, id);
  };
  return (
    <div class={`text-ink ${look.look}`}>
      <dl class={css.terms}>
        <dt>Curator Standards</dt>
        <dd class={difficulty > 80 ? css.strict : difficulty > 60 ? css.picky : ''}>{difficulty}/100</dd>
        <dt>Pitch Cost</dt>
        <dd>{PITCH.energy} Energy</dd>
      </dl>
      <h3 class="label mt-5 mb-1">Select Track</h3>
      <LongList
        items={songs}
        {...SONG_ROWS}
        keyOf={({ id }) => id}
        label="Songs to pitch"
        row={(song) => (
          <SongRow
            title={song.title}
            cover={song.coverArt}
            line={`${song.quality}% Quality`}
            onClick={() => pitch(song)}
          />
        )}
      />
    </div>
  );
}
