import { useState } from 'preact/hooks';
import { releasedSongs } from '../../../core/released-songs';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { NewPlace } from '../../../ui/new-place';

interface SetRowsProps {
  ids: readonly number[];
  /** Moves a song up (-1) or down (1). */
  onMove: (id: number, by: -1 | 1) => void;
  onRemove: (id: number) => void;
}

/** The songs of a setlist in playing order, each with its buttons. */
export function SetRows({ ids, onMove, onRemove }: SetRowsProps) {
  const released = new Map(releasedSongs().map(({ id, title }) => [String(id), title]));
  const titleOf = (id: number) => released.get(String(id)) ?? 'Unavailable track';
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
              <RowButton icon="arrow-up" name={`Move ${title} up`} onClick={() => move(id, -1)} />
              <RowButton icon="arrow-down" name={`Move ${title} down`} onClick={() => move(id, 1)} />
              <RowButton icon="xmark" name={`Remove ${title}`} onClick={() => onRemove(id)} />
            </div>
          );
        }}
      />
    </>
  );
}

interface RowButtonProps {
  icon: string;
  name: string;
  onClick: () => void;
}

export const RowButton = ({ icon, name, onClick }: RowButtonProps) => (
  <button
    type="button"
    aria-label={name}
    class="grid size-11 shrink-0 place-items-center text-ink-2 active:text-ink"
    onClick={onClick}
  >
    <Icon name={icon} />
  </button>
);
