import { sentence } from '../../i18n/sentence';
import { counted } from '../../music/catalog/counted';
import type { Room } from './quota';

interface RoomLineProps {
  room: Room;
  isTooMuch: boolean;
}

/** Says above the main button how much can still be made in these four weeks. */
export function RoomLine({ room: { tracks, albums, resets }, isTooMuch }: RoomLineProps) {
  return (
    <p class="small mb-3 text-balance text-center">
      {isTooMuch && tracks > 0 && (
        <b class="block text-down">Reduce this batch to fit the four-week creation limit.</b>
      )}
      {sentence`This 4-week window: ${counted(tracks, 'track')} and ${counted(albums, 'album')} remaining`}
      <span class="block">{sentence`resets in Week ${resets}`}</span>
    </p>
  );
}
