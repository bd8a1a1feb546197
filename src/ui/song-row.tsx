import type { ComponentChildren } from 'preact';
import { formatCompact } from '../core/format';
import { textOrName } from '../i18n/in-language';
import { Avatar } from './avatar';
import { Cover } from './cover';
import { Icon } from './icon';
import { RowText } from './row-text';

/** The row height for a `LongList` of song rows, and how it grows with the text. */
export const SONG_ROWS = { rowHeight: 64, grows: 1 };
const COVER = 46;

export interface SongRowProps {
  title: string;
  /** The artist, or something else about the song. Always one line. */
  line?: ComponentChildren;
  /** The colour of the title, as a class. */
  tone?: string;
  cover?: string | null;
  mark?: CoverMark;
  badge?: string;
  /** Dimmed, because nobody can hear it at the moment. */
  isDim?: boolean;
  isExplicit?: boolean;
  /** A short label beside the title. */
  tag?: ComponentChildren;
  rank?: number;
  /** Shows the first three places in gold, silver and bronze. */
  hasMedals?: boolean;
  /** Shows an artist instead of a song: the picture is round, with initials if there is none. */
  isArtist?: boolean;
  /** Shown at the end of the row: a figure or a button. */
  trailing?: ComponentChildren;
  /** Shows a play or pause sign at the end. */
  isPlaying?: boolean;
  /** Shows an arrow, because the row opens another screen. */
  chevron?: boolean;
  /** Marks the player's own songs among those of others. */
  isMine?: boolean;
  /** For rows that can be selected. */
  isPressed?: boolean;
  onClick?: () => void;
}

/** A song in a list: cover, title, one more line, and one figure. */
export function SongRow(props: SongRowProps) {
  const { title, line, tone = 'text-ink', cover, mark, badge, isDim, isExplicit, tag, isArtist } = props;
  const { trailing, isPlaying, chevron, isMine, isPressed, onClick } = props;
  const name = (
    <span
      dir="auto"
      class={`block truncate text-left font-[640] leading-[1.2] large-text:line-clamp-2 large-text:whitespace-normal ${tone}`}
    >
      {title || 'Untitled'}
    </span>
  );
  return (
    <div class={`song-row min-h-16 ${isMine ? 'song-row-mine' : ''}`}>
      <Rank {...props} />
      {isArtist ? (
        <Avatar name={title} picture={cover} size={COVER} />
      ) : (
        <MarkedCover src={cover} size={COVER} mark={mark} badge={badge} isDim={isDim} />
      )}
      <RowText isPressed={isPressed} onClick={onClick}>
        {isExplicit || tag ? (
          <span class="flex items-center gap-1.5">
            {name}
            {isExplicit && <Explicit />}
            {tag}
          </span>
        ) : (
          name
        )}
        {line !== undefined && (
          <span
            dir="auto"
            class={`small block truncate text-left leading-[1.25] large-text:line-clamp-2 large-text:whitespace-normal ${isMine ? 'text-violet-pale' : ''}`}
          >
            {textOrName(line)}
          </span>
        )}
      </RowText>
      {trailing !== undefined && <div class="row-end bar-text">{trailing}</div>}
      {chevron && <Icon name="chevron-right" class="-mr-1 text-small text-ink-3" />}
      {isPlaying !== undefined && (
        <Icon name={isPlaying ? 'pause' : 'play'} class={isPlaying ? 'text-violet' : 'text-ink-3'} />
      )}
    </div>
  );
}

interface RowFigureProps {
  /** Shorten large numbers before passing them. */
  figure: ComponentChildren;
  /** The name of what is counted. */
  unit?: ComponentChildren;
  tone?: string;
}

/** A figure at the end of a row, with its unit below. */
export const RowFigure = ({ figure, unit, tone = '' }: RowFigureProps) => (
  <>
    <span class={`block text-[14px] leading-[1.25] ${tone}`}>
      {typeof figure === 'number' ? formatCompact(figure) : figure}
    </span>
    {unit && <span class="small block font-normal leading-[1.25]">{unit}</span>}
  </>
);

const Explicit = () => (
  <span
    role="img"
    aria-label="Explicit"
    class="grid size-[15px] shrink-0 place-items-center rounded-[3px] bg-ink-3 font-[800] text-[9px] text-night leading-none"
  >
    E
  </span>
);

function Rank({ rank, hasMedals }: Pick<SongRowProps, 'rank' | 'hasMedals'>) {
  if (rank === undefined) return null;
  if (hasMedals) return <Medal rank={rank} />;
  return (
    <span class="min-w-5 shrink-0 text-center font-bold text-(--rank-ink,var(--color-ink-3))">{rank}</span>
  );
}

const MEDALS = ['var(--color-gold)', '#cbd5e1', '#d99a6c'];

function Medal({ rank }: { rank: number }) {
  const colour = MEDALS[rank - 1];
  return (
    <span
      class={`grid size-7 shrink-0 place-items-center rounded-full font-[760] text-[13px] ${colour ? 'text-night' : 'bg-riser text-ink-2'}`}
      style={{ background: colour }}
    >
      {rank}
    </span>
  );
}

/** Something special about a song or album, shown in the corner of its cover: an icon or a number. */
export interface CoverMark {
  sign: string | number;
  /** The colour behind it, as a class. */
  ground: string;
}

interface MarkedCoverProps {
  src?: string | null;
  size: number;
  mark?: CoverMark;
  /** A word on the lower edge of the cover. */
  badge?: string;
  /** Dimmed, because nobody can hear it at the moment. */
  isDim?: boolean;
}

function MarkedCover({ src, size, mark, badge, isDim }: MarkedCoverProps) {
  const picture = <Cover src={src} size={size} class={isDim ? 'opacity-55 grayscale-[60%]' : ''} />;
  // Lists have many plain covers, and every element that they can do without makes them open sooner.
  if (!mark && !badge) return picture;
  return (
    <span class="relative flex shrink-0">
      {picture}
      {mark && <Sign {...mark} />}
      {badge && (
        <span class="-translate-x-1/2 -bottom-1 absolute left-1/2 rounded-[5px] bg-gold px-1.5 py-[3px] font-[780] text-[9px] text-night leading-none tracking-[0.05em] ring-2 ring-night">
          {badge}
        </span>
      )}
    </span>
  );
}

function Sign({ sign, ground }: CoverMark) {
  const look = `sign absolute -top-1.5 -right-1.5 grid size-5 place-items-center rounded-full font-[760] text-[10px] text-night ring-2 ring-night ${ground}`;
  return typeof sign === 'string' ? (
    <Icon name={sign} class={look} />
  ) : (
    <span class={`${look} leading-none`}>{sign}</span>
  );
}
