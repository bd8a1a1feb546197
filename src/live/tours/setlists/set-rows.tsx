/*
 * Draws an editable setlist from bare song ids and hands each tap back to its parent, which owns
 * the order. Titles are looked up among the released songs on every render, and the only state
 * kept here is the id of the song moved last, from which NewPlace gets its new position.
 */
import { useState } from 'preact/hooks';
import { releasedSongs } from '../../../core/released-songs';
import { LongList } from '../../../ui/long-list';
import { NewPlace } from '../../../ui/new-place';
import { SignButton, type SignButtonProps } from '../../../ui/sign-button';

interface SetRowsProps {
  ids: readonly number[];
  /** Moves a song up (-1) or down (1). */
  onMove: (id: number, by: -1 | 1) => void;
  onRemove: (id: number) => void;
}

/** The songs of a setlist in playing order, each with its buttons. */
export function SetRows({ ids, onMove, onRemove }: SetRowsProps) {
  const released = new Map(releasedSongs().map(({ id, title }) => [String(id), title]));
  // An id without a released song still gets a row, so the player can take it out. Saving drops
  // such ids anyway, through songsOfSet.
  const titleOf = (id: number) => released.get(String(id)) ?? 'Unavailable track';
  // Holds an id, not a position, so that the next render finds the place after the move. Until
  // something moves, indexOf(0) gives -1 unless a song has the id 0.
  const [moved, setMoved] = useState(0);
  const move = (id: number, by: -1 | 1) => {
    onMove(id, by);
    setMoved(id);
  };
  return (
    <>
      <NewPlace place={ids.indexOf(moved)} title={titleOf(moved)} />
      <LongList
        items={ids}
        rowHeight={48}
        label="Songs in performance order"
        keyOf={(id) => id}
        row={(id, place) => {
          const title = titleOf(id);
          return (
            <div class="flex h-full items-center">
              <span dir="auto" class="min-w-0 flex-1 truncate font-[620]">
                {place + 1}. {title}
              </span>
              <RowButton icon="arrow-up" label={`Move ${title} up`} onClick={() => move(id, -1)} />
              <RowButton icon="arrow-down" label={`Move ${title} down`} onClick={() => move(id, 1)} />
              <RowButton icon="xmark" label={`Remove ${title}`} onClick={() => onRemove(id)} />
            </div>
          );
        }}
      />
    </>
  );
}

export const RowButton = (props: SignButtonProps) => (
  <SignButton {...props} class="text-ink-2 active:text-ink" />
);
