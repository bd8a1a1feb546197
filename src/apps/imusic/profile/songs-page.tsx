import { titleWithGuests } from '../../../common/credits';
import { formatCompact } from '../../../core/format';
import { LongList } from '../../../ui/long-list';
import { StoreHeader } from '../frame/store-header';
import { Heading } from '../pieces/heading';
import { ROW_HEIGHT, StoreRow } from '../pieces/store-row';
import { iMusicSongPrice } from '../song-facts';
import { visit } from '../way';
import { bestFirst } from './profile-page';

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
          onClick={() => visit('song', { id: song.id })}
        />
      )}
    />
  </>
);
