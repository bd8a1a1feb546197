import type { ComponentChildren } from 'preact';
import { Avatar } from './avatar';
import { Cover } from './cover';
import { Icon } from './icon';
import { RowText } from './row-text';

interface SongRowProps {
  title: string;
  /** The artist, or a figure. */
  line?: ComponentChildren;
  cover?: string | null;
  rank?: number;
  /** Places gained since last week, "new", or "re" after a break: makes it a row of a chart. */
  move?: number | 'new' | 're';
  /** An artist instead of a song: shown round, with initials where there is no picture. */
  isArtist?: boolean;
  /** At the end: figures, a menu button. */
  trailing?: ComponentChildren;
  /** Shows the sign of a player at the end: the song that runs, or one that can. */
  isPlaying?: boolean;
  /** One of the player's own songs among those of others. */
  isMine?: boolean;
  onClick?: () => void;
}

export function SongRow(props: SongRowProps) {
  const { title, line, cover, rank, move, isArtist, trailing, isPlaying, isMine, onClick } = props;
  const size = move === undefined ? 44 : 46;
  return (
    <div class={`song-row ${move === undefined ? 'min-h-15' : 'min-h-16'} ${isMine ? 'song-row-mine' : ''}`}>
      {rank !== undefined &&
        (move === undefined ? <PlainRank rank={rank} /> : <ChartRank rank={rank} move={move} />)}
      {isArtist ? <Avatar name={title} picture={cover} size={size} /> : <Cover src={cover} size={size} />}
      <RowText onClick={onClick}>
        <span
          dir="auto"
          class="block truncate text-left font-[640] text-ink leading-[1.15] large-text:line-clamp-2 large-text:whitespace-normal"
        >
          {title}
        </span>
        {line !== undefined && (
          <span
            dir="auto"
            class={`small block truncate text-left leading-[1.15] ${isMine ? 'text-violet-pale' : ''}`}
          >
            {line}
          </span>
        )}
      </RowText>
      {trailing !== undefined && <div class="row-end bar-text">{trailing}</div>}
      {isPlaying !== undefined && (
        <Icon name={isPlaying ? 'pause' : 'play'} class={isPlaying ? 'text-violet' : 'text-ink-3'} />
      )}
    </div>
  );
}

function PlainRank({ rank }: { rank: number }) {
  return <span class="min-w-5 shrink-0 text-center font-bold text-ink-3">{rank}</span>;
}

function ChartRank({ rank, move }: { rank: number; move: number | 'new' | 're' }) {
  return (
    <span class="bar-text flex w-[34px] shrink-0 flex-col items-center gap-1">
      <span class={`figure ${rank < 10 ? 'text-[24px]' : rank < 100 ? 'text-[20px]' : 'text-[16px]'}`}>
        {rank}
      </span>
      <Move move={move} />
    </span>
  );
}

function Move({ move }: { move: number | 'new' | 're' }) {
  const look = 'text-label leading-none font-[680] whitespace-nowrap';
  if (move === 'new') return <span class={`${look} text-[10px] text-gold`}>NEW</span>;
  if (move === 're') return <span class={`${look} text-[10px] text-ink-2`}>RE</span>;
  if (!move) return <span class={`${look} text-ink-3`}>–</span>;
  return (
    <span class={`${look} ${move > 0 ? 'text-up' : 'text-down'}`}>
      <span class="sr-only">{move > 0 ? 'up' : 'down'}</span>
      <Icon name={move > 0 ? 'caret-up' : 'caret-down'} /> {Math.abs(move)}
    </span>
  );
}
