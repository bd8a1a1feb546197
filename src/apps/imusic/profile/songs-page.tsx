import { titleWithGuests } from '../../../common/credits';
import { formatCompact } from '../../../core/format';
import { LongList } from '../../../ui/long-list';
import { Heading } from '../pieces/heading';
import { StoreHeader } from '../pieces/store-header';
import { ROW_HEIGHT, StoreRow } from '../pieces/store-row';
import { bestFirst, iMusicSongPrice } from '../song-facts';
import { way } from '../way';

/** Every song that the player sells, for careers with more than fit on a shelf. */
export const SongsPage = () => (
  <>
    <StoreHeader />
    <Heading>Songs</Heading>
    <LongList
      items={bestFirst()}
      rowHeight={ROW_HEIGHT}
      grows={1.1}
      label="Songs"
      keyOf={({ id }) => id}
      row={(song) => (
        <StoreRow
          title={titleWithGuests(song)}
          line={`${formatCompact(song.streams)} streams · ${formatCompact(song.itunesBuys)} sold`}
          cover={song.coverArt}
          price={iMusicSongPrice(song)}
          onClick={() => way.visit('song', { id: song.id })}
        />
      )}
    />
  </>
);
