/*
 * A sheet for choosing the release that the manager works on. It offers the targets the manager
 * can handle, narrows them by title, and on a tap stores the key and closes the sheet.
 */
import { useState } from 'preact/hooks';
import { isReleased } from '../../../core/record/is-it-out';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { LongList } from '../../../ui/long-list';
import { SearchField } from '../../../ui/search-field';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { Tick } from '../../../ui/tick';
import { canWorkOn, focus, targets } from '../work/campaign-target';
import { setFocus } from '../work/choices';

/** Longer lists get a search field. */
const FEW = 12;

export function FocusPicker() {
  const [query, setQuery] = useState('');
  const all = targets().filter(canWorkOn);
  const now = focus()?.key;
  // Case and outer spaces don't matter: " LOVE " finds "Lovely Day". A query of spaces alone keeps
  // the whole list.
  const found = all.filter(({ work }) => work.title.toLowerCase().includes(query.trim().toLowerCase()));
  const choose = (key: string) => {
    setFocus(key);
    closeBottomSheet();
  };
  // The field depends on the full list, not on the matches. It appears from 13 releases on and
  // doesn't vanish when a search leaves fewer.
  return (
    <>
      {all.length > FEW && <SearchField label="Search your releases" value={query} onInput={setQuery} />}
      <LongList
        items={found}
        {...SONG_ROWS}
        keyOf={({ key }) => key}
        label="Song or album"
        row={({ key, type, work }) => (
          <SongRow
            title={work.title}
            line={`${type} · ${isReleased(work) ? 'out' : 'not out yet'}`}
            cover={work.coverArt}
            isPressed={key === now}
            trailing={<Tick isOn={key === now} />}
            onClick={() => choose(key)}
          />
        )}
      />
    </>
  );
}
