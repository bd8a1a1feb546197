import type { ComponentChildren } from 'preact';
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { RowText } from '../../../ui/row-text';
import css from './pieces.module.css';

interface TrackRowProps {
  /** The track's number in the list. */
  place?: number;
  title: string;
  line?: ComponentChildren;
  /** Left out on the page of an album, where all tracks have the same cover. */
  cover?: string | null;
  isExplicit?: boolean;
  /** Shown at the end: plays, a length, a button. */
  trailing?: ComponentChildren;
  /** Shown between number and cover, on charts. */
  move?: ComponentChildren;
  isChosen?: boolean;
  /** The first place is green. */
  marksFirst?: boolean;
  /** A hit, whose title is green. */
  isHit?: boolean;
  onClick?: () => void;
}

/** In pixels, for `LongList` with a thousand songs. */
export const TRACK_HEIGHT = 64;

export function TrackRow(props: TrackRowProps) {
  const { place, title, line, cover, isExplicit, trailing, move, isChosen, marksFirst, isHit, onClick } =
    props;
  return (
    <div class={`${css.track} ${isChosen ? 'bg-violet-soft' : ''}`}>
      {place !== undefined && (
        <span
          class={`${css.place} ${marksFirst && place === 1 ? 'text-(--app)' : move !== undefined && place <= 3 ? '' : 'text-ink-2'}`}
        >
          {place}
          {move}
        </span>
      )}
      {cover !== undefined && <Cover src={cover} size={48} radius={4} />}
      <RowText onClick={onClick} isPressed={isChosen}>
        <span
          dir="auto"
          class={`block truncate font-[560] text-[16px] leading-[1.3] ${isHit ? 'text-(--app)' : ''}`}
        >
          {title}
        </span>
        <span dir="auto" class="flex items-center gap-1.5 text-ink-2 text-small leading-[1.35]">
          {isExplicit && <Explicit />}
          <span dir="auto" class="truncate">
            {textOrName(line)}
          </span>
        </span>
      </RowText>
      {trailing !== undefined && <div class="row-end text-ink-2 text-small">{trailing}</div>}
    </div>
  );
}

/** The mark before the title of songs with explicit lyrics. */
export const Explicit = () => (
  <span role="img" aria-label="Explicit" class={css.explicit}>
    E
  </span>
);
