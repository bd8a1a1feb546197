/*
 * Draws a square button for one piece of music: a cover or an icon, darkened towards the bottom so
 * that the title and line stay readable, with a badge and an optional dot on top. It keeps no
 * state; whoever draws it decides what is picked and what a click does.
 */
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';

interface MusicCardProps {
  title: string;
  /**
   * Goes through textOrName before it is shown, while the title is shown as it is.
   */
  line: string;
  cover: string | null;
  /** Shown if there is no cover. */
  instead: string;
  badge: string;
  /** The colour of a dot that shows the quality. */
  dot?: string;
  /** Undefined while the player isn't selecting anything. */
  isPicked?: boolean;
  onClick: () => void;
}

/** A cover with its title and state. */
export function MusicCard(props: MusicCardProps) {
  const { title, line, cover, instead, badge, dot, isPicked, onClick } = props;
  // False counts as picking too: the card then shows a plus, and a check once picked. Undefined
  // leaves out the mark and aria-pressed. While the mark is there, the dot moves down from top-2.5
  // to top-9 to make room for it.
  const isPicking = isPicked !== undefined;
  return (
    <button
      type="button"
      aria-pressed={isPicked}
      class={`relative block aspect-square w-full overflow-hidden rounded-tile text-left active:opacity-70 ${isPicked ? 'outline-2 outline-violet-light outline-offset-2' : ''}`}
      onClick={onClick}
    >
      {cover ? (
        <Cover src={cover} size="100%" radius={14} />
      ) : (
        <span class="grid size-full place-items-center bg-riser pb-8 text-[28px] text-ink-3">
          <Icon name={instead} />
        </span>
      )}
      <span class="absolute inset-0 bg-gradient-to-t from-black/90 via-black/25 to-transparent" />
      <span class="absolute top-2 left-2 rounded-full bg-black/60 px-2 py-1 font-[700] text-[10px] leading-none">
        {badge}
      </span>
      {isPicking && (
        <span
          class={`absolute top-1.5 right-1.5 grid size-6 place-items-center rounded-full text-[11px] ${isPicked ? 'bg-violet' : 'bg-black/70 text-ink-2'}`}
        >
          <Icon name={isPicked ? 'check' : 'plus'} />
        </span>
      )}
      {dot && (
        <i
          class={`absolute right-2.5 size-2.5 rounded-full ring-2 ring-black/40 ${isPicking ? 'top-9' : 'top-2.5'}`}
          style={{ background: dot }}
        />
      )}
      <span class="absolute inset-x-2.5 bottom-2.5">
        <span dir="auto" class="block truncate font-[680] text-[13px] leading-tight">
          {title || 'Untitled'}
        </span>
        <span dir="auto" class="small block truncate text-[11px] text-white/75 leading-tight">
          {textOrName(line)}
        </span>
      </span>
    </button>
  );
}
