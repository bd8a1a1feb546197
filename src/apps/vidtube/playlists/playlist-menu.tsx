/*
 * Opens the modal cards in which a playlist is created, renamed, filled or deleted. The functions
 * that open a card for one playlist look it up by id first and do nothing if it is gone. The cards
 * keep what is typed or ticked to themselves and change the shared state through the functions of
 * `playlists`. Those return false when they refuse, and the card then stays open so that the
 * player can correct it.
 */
import { useState } from 'preact/hooks';
import { showToast } from '../../../core/page';
import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';
import { asNamed } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SheetRow } from '../../../ui/sheet-row';
import { TextField } from '../../../ui/text-field';
import { useTyped } from '../../../ui/use-typed';
import look from '../vidtube.module.css';
import { goToChannel, way } from '../way';
import { PickVideos } from './pick-videos';
import {
  addVideos,
  createPlaylist,
  deletePlaylist,
  findPlaylist,
  LONGEST_TITLE,
  renamePlaylist,
  sharePlaylist,
  videosMissingOn,
} from './playlists';

/**
 * The card gets the id rather than the playlist, so each action looks it up afresh when it is
 * chosen.
 */
export function vtPlaylistMenu(id: string): void {
  const playlist = findPlaylist(id);
  if (playlist) showModal(asNamed(playlist.title), Menu, { id, auto: playlist.auto });
}

function Menu({ id, auto }: { id: string; auto: boolean }) {
  // Closes the menu before acting, because some actions open a card of their own. In the other
  // order, `closeModal` would close that new card.
  const choose = (act: (id: string) => unknown) => () => {
    closeModal();
    act(id);
  };
  return (
    <div class={look.inside}>
      {auto && (
        <p class="small mb-1">Built automatically from the album. New videos from it join on their own.</p>
      )}
      <SheetRow icon="plus" value="Add videos" onClick={choose(vtAddToPlaylist)} />
      <SheetRow icon="pencil" value="Rename playlist" onClick={choose(vtRenamePlaylist)} />
      <SheetRow icon="share" value="Share to feed" onClick={choose(sharePlaylist)} />
      <SheetRow
        icon="trash"
        value="Delete playlist"
        tone="danger"
        onClick={choose((gone) => {
          deletePlaylist(gone);
          // The page underneath may be showing the playlist that was just deleted, so the player
          // is taken to the list of playlists.
          goToChannel('playlists');
        })}
      />
      <div class="mt-4">
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </div>
  );
}

function vtRenamePlaylist(id: string): void {
  const playlist = findPlaylist(id);
  if (playlist) showModal('Rename Playlist', Rename, { id, title: playlist.title });
}

/**
 * The name starts as the current title and lives in this card until it is saved, so Cancel leaves
 * the playlist as it was. When `renamePlaylist` returns false the card stays open.
 */
function Rename({ id, title }: { id: string; title: string }) {
  const [name, setName] = useState(title);
  const save = () => {
    if (renamePlaylist(id, name)) show(id);
  };
  return (
    <div class={look.inside}>
      <TitleField value={name} onChange={setName} />
      <Buttons name="Save" onClick={save} />
    </div>
  );
}

/**
 * A playlist needs at least one video, so on an empty channel the card could not be completed, and
 * a toast explains that instead.
 */
export function newPlaylist(): void {
  if (state.videos.length > 0) showModal('New Playlist', Create);
  else showToast('No videos', 'Upload a video before building a playlist.', 'info');
}

function Create() {
  const { text: name, picked, change, end } = useTyped();
  const create = () => {
    // Nothing below runs on a refusal, so the card stays open after the toast that names what is
    // missing.
    if (!createPlaylist(name, picked)) return;
    end();
    closeModal();
    goToChannel('playlists');
  };
  return (
    <div class={look.inside}>
      <TitleField value={name} onChange={(text) => change({ text })} />
      <h3 class="label mt-4 mb-1">Pick videos</h3>
      <PickVideos videos={state.videos} picked={picked} onPick={(picked) => change({ picked })} />
      <Buttons name="Create" onClick={create} />
    </div>
  );
}

export function vtAddToPlaylist(id: string): void {
  const playlist = findPlaylist(id);
  if (!playlist) return;
  // Worked out when the card opens, so that it offers just the videos the playlist lacks. If there
  // are none, a toast takes the place of an empty list.
  const videos = videosMissingOn(playlist);
  if (videos.length > 0) showModal(sentence`Add to ${asNamed(playlist.title)}`, Add, { id, videos });
  else showToast('All added', 'Every video is already in this playlist.', 'success');
}

function Add({ id, videos }: { id: string; videos: readonly MusicVideo[] }) {
  const { picked, change } = useTyped();
  const add = () => {
    // `addVideos` checks the ticks against the playlist again and returns false when nothing is
    // left to add, in which case the card stays.
    if (addVideos(id, picked)) show(id);
  };
  return (
    <div class={look.inside}>
      <PickVideos videos={videos} picked={picked} onPick={(picked) => change({ picked })} />
      <Buttons name="Add" onClick={add} />
    </div>
  );
}

/**
 * The shared ending of a successful rename or addition: the card goes away and the player lands on
 * the playlist that changed, wherever the card was opened from.
 */
function show(id: string): void {
  closeModal();
  way.visit('playlist', { id });
}

/**
 * Shared by the cards for creating and renaming. Its limit is the same constant at which
 * `titleFrom` cuts a title, so the field and the stored title agree.
 */
const TitleField = ({ value, onChange }: { value: string; onChange: (name: string) => void }) => (
  <TextField
    id="playlist-name"
    label="Name"
    placeholder="Playlist name"
    longest={LONGEST_TITLE}
    value={value}
    onChange={onChange}
  />
);

/** They stay at the bottom of the card while a long list of videos scrolls. */
const Buttons = ({ name, onClick }: { name: string; onClick: () => void }) => (
  <div class="sheet-dock grid grid-cols-2 gap-2">
    <MainButton onClick={onClick}>{name}</MainButton>
    <PlainButton onClick={closeModal}>Cancel</PlainButton>
  </div>
);
