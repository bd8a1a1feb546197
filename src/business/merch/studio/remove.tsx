/*
 * A trash button without visible text, so the label is what screen readers announce.
 */
import { Icon } from '../../../ui/icon';

export const Remove = ({ label, onClick }: { label: string; onClick: () => void }) => (
  <button
    type="button"
    aria-label={label}
    class="-mr-2 grid size-11 place-items-center text-ink-2"
    onClick={onClick}
  >
    <Icon name="trash" />
  </button>
);
