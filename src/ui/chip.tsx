import type { ComponentChildren } from 'preact';

interface ChipProps {
  children: ComponentChildren;
  isOn: boolean;
  onClick: () => void;
  disabled?: boolean;
}

/** One of several things that can be chosen. */
export function Chip({ children, isOn, onClick, disabled }: ChipProps) {
  const look = isOn ? 'border-violet bg-violet-soft text-violet-pale' : 'border-line bg-stage';
  return (
    <button
      type="button"
      aria-pressed={isOn}
      disabled={disabled}
      class={`finger max-w-full shrink-0 whitespace-nowrap rounded-full border px-3.5 py-2 large-text:whitespace-normal text-[13px] font-[620] disabled:opacity-40 ${look}`}
      onClick={onClick}
    >
      {children}
    </button>
  );
}
