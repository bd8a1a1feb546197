/*
 * Lets the player edit the setlist for coming shows through a working copy, setInWork. Adding,
 * moving and removing songs goes through the functions of edit-set, and the save button calls
 * saveUpcomingSet before it closes the sheet.
 */
import { useState } from 'preact/hooks';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SelectField } from '../../../ui/select-field';
import { useLive } from '../../../ui/use-live';
import { songsBeside } from '../setlist';
import { beginSet, moveInSet, saveUpcomingSet, setInWork, toggleInSet } from '../setlists/edit-set';
import { SetRows } from '../setlists/set-rows';
import { openTourSheet } from '../tour-sheet';

/** Lets the player change what the coming shows of the tour play. */
export function openUpcomingSet(): void {
  // The set must be begun before the sheet opens, since the sheet is empty without one. If
  // beginSet declines, nothing opens.
  if (beginSet({ for: 'active' })) openTourSheet('SETLIST / UPCOMING SHOWS', UpcomingSet);
}

function UpcomingSet() {
  const set = useLive(setInWork);
  const [chosen, choose] = useState('');
  if (!set) return null;
  // Worked out from the current ids at each render, so the choice on offer follows the set.
  const others = songsBeside(set.ids);
  const add = () => {
    // The select field deals in strings, so ids are converted for the comparison. The empty first
    // option normally finds no song, and adding then does nothing.
    const song = others.find(({ id }) => String(id) === chosen);
    if (song) toggleInSet(song.id);
    // Back to the empty option, because the added song should no longer be among the choices.
    choose('');
  };
  const save = () => {
    saveUpcomingSet();
    closeBottomSheet();
  };
  return (
    <>
      <p class="small">
        Changes affect future shows only. Use the arrows to arrange your performance order. Unreleased debuts
        stay a mid-show choice.
      </p>
      <SetRows ids={set.ids} onMove={moveInSet} onRemove={toggleInSet} />
      <SelectField
        id="tr-add-song"
        label="Add a released song"
        options={[['', 'Choose a track'], ...others.map(({ id, title }) => [String(id), title] as const)]}
        value={chosen}
        onChange={choose}
      />
      <PlainButton onClick={add}>Add track</PlainButton>
      <div class="sheet-dock">
        <MainButton onClick={save}>Save setlist</MainButton>
      </div>
    </>
  );
}
