import { Icon } from '../../ui/icon';

interface RoundButtonProps {
  icon: string;
  label: string;
  onClick: () => void;
}

export const RoundButton = ({ icon, label, onClick }: RoundButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="finger grid size-10 shrink-0 place-items-center rounded-full bg-riser text-[13px] text-ink-2 active:text-ink"
    onClick={onClick}
  >
    <Icon name={icon} />
  </button>
);
