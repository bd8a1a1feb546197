/*
 * Stores and looks up the names that the player gives to artists, in `state.artistRenames` under
 * the real name in small letters. Renaming and resetting both go through one function, which
 * replaces the stored record and refreshes the page before the message appears.
 */
import { isBlank } from '../../core/blank';
import { showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';

/** The player's own name for an artist whom they book. Songs and charts keep the real name. */
export function collabName(origName: string): string {
  const { artistRenames } = state;
  const key = origName.toLowerCase();
  // Checks for an own property, so that an artist called "Constructor" doesn't get something that
  // every object inherits.
  return Object.hasOwn(artistRenames, key) ? artistRenames[key]! : origName;
}

export function renameCollab(origName: string, typed: string): void {
  const name = typed.trim();
  if (isBlank(name)) throw new Refusal('Error', 'Name cannot be blank.');
  // Typing the real name, in whatever case, removes the entry instead of storing a copy. For
  // "Vera", typing "VERA" shows "Vera" again.
  const isOwnName = name.toLowerCase() === origName.toLowerCase();
  keepName(origName, isOwnName ? null : name);
  showToast('Renamed', sentence`Now showing as ${isOwnName ? origName : name}.`, 'success');
}

export function resetCollabName(origName: string): void {
  keepName(origName, null);
  showToast('Reset', 'Original name restored.', 'success');
}

function keepName(origName: string, name: string | null): void {
  // Takes out the old entry and leaves the others, so a reset of an artist without an entry
  // changes no names.
  const { [origName.toLowerCase()]: _, ...others } = state.artistRenames;
  state.artistRenames = name === null ? others : { ...others, [origName.toLowerCase()]: name };
  updateUI();
}
