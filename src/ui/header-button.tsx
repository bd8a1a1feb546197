import { Icon } from './icon';

interface HeaderButtonProps {
  icon: string;
  /** What it does, for screen readers. */
  label: string;
  onClick: () => void;
}

/** A quiet button at the right end of a page's header. */
export const HeaderButton = ({ icon, label, onClick }: HeaderButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="-mr-3 grid size-11 place-items-center text-[16px] text-ink-2 active:text-ink"
    onClick={onClick}
  >
    <Icon name={icon} />
  </button>
);
