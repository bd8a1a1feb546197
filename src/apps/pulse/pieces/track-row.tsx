import { formatCompact } from '../../../core/format';
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import type { Track } from '../catalogue';
import { visit } from '../way';
import css from './pieces.module.css';

/** For `LongList`. */
export const TRACKS = { rowHeight: 68, grows: 0.8 };

interface TrackRowProps {
  /** Tracks without an id have no page. */
  track: Omit<Track, 'id' | 'isMine'> & Partial<Pick<Track, 'id' | 'isMine'>>;
  place?: number;
  /** Below the title, instead of the artist. */
  line?: string;
  /** At the end, instead of the plays on Pulse. */
  figure?: string;
  hidesCover?: boolean;
  /** Three dots that only belong to the look. */
  hasDots?: boolean;
}

export function TrackRow({ track, place, line, figure, hidesCover, hasDots }: TrackRowProps) {
  const { id, title, artist, cover, plays, isMine } = track;
  return (
    <div class={`${css.track} ${isMine ? css.mine : ''}`}>
      {place !== undefined && <b class={`${css.place} ${place === 1 ? css.first : ''}`}>{place}</b>}
      {!hidesCover && <Cover src={cover} size={52} radius={0} />}
      <RowText onClick={id === undefined ? undefined : () => visit('song', { id })}>
        <b dir="auto" class="block truncate font-[720] text-[16px] leading-[1.3]">
          {title}
        </b>
        <span dir="auto" class="block truncate text-ink-2 text-small leading-[1.35]">
          {line === undefined ? artist : textOrName(line)}
        </span>
      </RowText>
      <span class="row-end font-[700] text-[13px] text-ink-2">{figure ?? formatCompact(plays)}</span>
      {hasDots && <Icon name="ellipsis" class="text-ink-2" />}
    </div>
  );
}
