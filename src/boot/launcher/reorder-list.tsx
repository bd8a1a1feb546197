/*
 * Shows the careers as rows that can be dragged or moved with the arrow keys. A drag is held as
 * component state from the press until the released row has settled, and meanwhile the rows are
 * only shifted on screen. The real order changes once, through moveCareer, after that. The
 * keyboard skips the drag and moves a career by one place at a time.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { wait } from '../../core/wait';
import { Icon } from '../../ui/icon';
import type { CareerCard } from './cards';
import { moveCareer } from './cards';
import { CardContent } from './career-card';
import css from './career-card.module.css';
import { pickCareer } from './open-career';

/**
 * How long a released row has to glide into its place before the order really changes.
 */
const SETTLE_MS = 160;
/** The space between two cards. */
const GAP = 8;

/**
 * One drag in progress. The places are indexes into the cards, not slot numbers.
 */
interface Drag {
  from: number;
  to: number;
  /** The position of the finger at the start, and how far it has moved. */
  start: number;
  /**
   * In pixels, and negative when the finger has moved up.
   */
  moved: number;
  /**
   * The distance from one row to the next, so it includes the gap.
   */
  rowHeight: number;
  isSettling?: boolean;
}

/** All careers with a grip, so that each can be dragged to any position. */
export function ReorderList({ cards }: { cards: readonly CareerCard[] }) {
  const list = useRef<HTMLDivElement>(null);
  const [drag, setDrag] = useState<Drag | null>(null);
  // The slot to focus after the next render, or 0 for none.
  const pushed = useRef(0);

  // A moved row loses the keyboard focus, so set it again.
  useLayoutEffect(() => {
    if (!pushed.current) return;
    list.current?.querySelector<HTMLElement>(`[data-slot="${pushed.current}"] button`)?.focus();
    pushed.current = 0;
  });

  const take = (event: PointerEvent, from: number) => {
    const isGrip = (event.target as Element).closest('button');
    // A finger has to start on the grip, while a mouse can take the row anywhere. A second pointer
    // is ignored until the current drag is over.
    if (drag || (event.pointerType !== 'mouse' && !isGrip)) return;
    const row = event.currentTarget as HTMLElement;
    // Without the capture, the row would miss the moves and the release once the pointer has left
    // it.
    row.setPointerCapture(event.pointerId);
    setDrag({ from, to: from, start: event.clientY, moved: 0, rowHeight: row.offsetHeight + GAP });
  };
  const pull = (event: PointerEvent) => {
    if (!drag || drag.isSettling) return;
    const { from, start, rowHeight } = drag;
    const moved = event.clientY - start;
    // With rows 80 px apart, pulling row 1 down by 130 px gives 1 + round(1.625) = 3. In a list of
    // three cards this is limited to 2, the last place.
    const to = Math.min(cards.length - 1, Math.max(0, from + Math.round(moved / rowHeight)));
    setDrag({ ...drag, moved, to });
  };
  const drop = async () => {
    if (!drag || drag.isSettling) return;
    const { from, to, rowHeight } = drag;
    // Snaps the row to its exact target, such as 160 px for two places of 80 px. The shifted rows
    // then already stand where the new order puts them, so clearing the drag causes no jump.
    setDrag({ ...drag, moved: (to - from) * rowHeight, isSettling: true });
    await wait(SETTLE_MS);
    moveCareer(cards[from]!.slot, cards[to]!.slot);
    setDrag(null);
  };
  const push = (event: KeyboardEvent, place: number) => {
    const by = { ArrowUp: -1, ArrowDown: 1 }[event.key];
    const [card, target] = [cards[place]!, by && cards[place + by]];
    if (!by) return;
    // Also done at either end of the list, where there is no target, so that the arrow keys don't
    // scroll the page there.
    event.preventDefault();
    if (!target) return;
    pushed.current = card.slot;
    moveCareer(card.slot, target.slot);
  };

  const phase = drag ? `${css.moves} ${drag.isSettling ? css.settles : ''}` : '';
  return (
    <div ref={list} class={`${css.list} ${phase}`}>
      {cards.map((card, place) => (
        <div
          key={card.slot}
          data-slot={card.slot}
          class={`${css.card} ${css.movable} ${drag?.from === place ? css.dragged : drag?.to === place ? css.target : ''}`}
          style={{ '--by': `${offset(drag, place)}px` }}
          onPointerDown={(event) => take(event, place)}
          onPointerMove={pull}
          onPointerUp={drop}
          onPointerCancel={drop}
        >
          <button
            type="button"
            aria-label="Drag to reorder"
            aria-describedby={`cvtl-name-${card.slot}`}
            class={css.grip}
            onKeyDown={(event) => push(event, place)}
            // While reordering, only a keyboard can open careers.
            onClick={({ detail }) => detail === 0 && void pickCareer(card.slot)}
          >
            <Icon name="grip-lines" />
          </button>
          <CardContent card={card} />
        </div>
      ))}
    </div>
  );
}

/** How far a row is shifted: the dragged one follows the finger, and the others make room. */
function offset(drag: Drag | null, place: number): number {
  // Dragging from 1 to 3 with 80 px rows shifts rows 2 and 3 by -80. Dragging from 3 to 1 shifts
  // rows 1 and 2 by +80.
  if (!drag) return 0;
  const { from, to, moved, rowHeight } = drag;
  if (place === from) return moved;
  if (place > from && place <= to) return -rowHeight;
  return place < from && place >= to ? rowHeight : 0;
}
