/*
 * Opens a bottom sheet for a playlist, where the player can save it or pitch a song. Both rows go
 * through choose, and noteOn adds the text on how long songs stay.
 */
import type { SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { asNamed } from '../../../i18n/in-language';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { SheetRow } from '../../../ui/sheet-row';
import { editorialCover } from '../pieces/designed-art';
import look from '../soundify.module.css';
import { isSaved, toggleSoundifyPlaylistSaved } from './editorial-playlist';
import { pitchSongModal } from './pitch-modal';

export const openSoundifyPlaylistOptions = (playlist: SoundifyPlaylist): void =>
  openSheet(asNamed(playlist.name), Options, { playlist });

function Options({ playlist }: { playlist: SoundifyPlaylist }) {
  const { id, desc } = playlist;
  // Returns a handler instead of acting at once, so nothing runs while the sheet is drawn. The
  // sheet closes first, and only then does the action run, which may open the pitch modal.
  const choose = (act: () => void) => () => {
    closeBottomSheet();
    act();
  };
  return (
    <div class={look.look}>
      <div class="mb-2 flex items-center gap-3">
        <Cover src={editorialCover(id)} size={56} radius={4} />
        <p class="min-w-0 text-[14px] text-ink-2">{desc}</p>
      </div>
      <SheetRow
        icon={isSaved(id) ? 'check' : 'plus'}
        value="Save or unsave playlist"
        onClick={choose(() => toggleSoundifyPlaylistSaved(id))}
      />
      <SheetRow icon="paper-plane" value="Pitch a song" onClick={choose(() => pitchSongModal(playlist))} />
      <p class="mt-3 text-[13px] text-ink-2 leading-snug">
        {noteOn(playlist)} Discovery boosts fade over time and stop when a song leaves the playlist.
      </p>
    </div>
  );
}

/** Explains when songs leave the playlist. */
function noteOn({ id, name }: SoundifyPlaylist): string {
  // Told apart by id, not by name. Playlists with any id but 'friday' and 'radar' get the last
  // text. The weeks are plain words here, so a change to the rules for placements needs a change
  // to these sentences too.
  if (id === 'friday') return 'This weekly list features releases from the current and previous game week.';
  if (id === 'radar') return `${name} features music released in the past four game weeks.`;
  return 'Curator placements are reviewed every four game weeks. Strong-performing songs can stay; fading songs may rotate out after their first eight weeks.';
}
