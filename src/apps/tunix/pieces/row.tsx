import { formatCompact } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import type { Track } from '../catalogue';
import { playSong } from '../queue';
import { NO_PICTURE } from './cards';
import css from './pieces.module.css';

interface RowProps {
  track: Track;
  /** On charts: the place of the song, which then tells its streams of this week. */
  rank?: number;
}

/** A song in a list. A tap plays it and opens its page. */
export const Row = ({ track, rank }: RowProps) => (
  <div class={`${css.song} ${rank && track.isMine ? css.mine : ''}`}>
    {rank && <span class={`bar-text ${css.rank} ${rank > 99 ? css.rankLong : ''}`}>{rank}</span>}
    <Cover src={track.cover} size={56} radius={3} instead={NO_PICTURE} />
    <RowText onClick={() => playSong(track)}>
      <span dir="auto" class={`truncate ${css.songTitle}`}>
        {track.title}
      </span>
      <span dir="auto" class={`truncate ${css.songLine}`}>
        {track.artist}
      </span>
      <span class={`truncate ${css.songLine}`}>
        {rank
          ? sentence`${formatCompact(track.weekly)} streams this week`
          : sentence`${formatCompact(track.streams)} Tunix streams`}
      </span>
    </RowText>
    <Icon name="play" />
  </div>
);

/** For a `LongList` of these rows. */
export const ROWS = { rowHeight: 76, grows: 1 };
