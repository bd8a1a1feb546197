import type { ComponentChildren } from 'preact';

interface ChipProps {
  children: ComponentChildren;
  /** Missing if the chip does something at once and nothing stays chosen. */
  isOn?: boolean;
  /** What a sign such as "B" stands for, for screen readers. */
  label?: string;
  onClick: () => void;
}

/** One of several things that can be chosen or done. */
export function Chip({ children, isOn, label, onClick }: ChipProps) {
  const look = isOn ? 'border-violet bg-violet-soft text-violet-pale' : 'border-line bg-stage';
  return (
    <button
      type="button"
      aria-pressed={isOn}
      aria-label={label}
      class={`finger max-w-full shrink-0 whitespace-nowrap rounded-full border px-3.5 py-2 large-text:whitespace-normal text-[13px] font-[620] ${look}`}
      onClick={onClick}
    >
      {children}
    </button>
  );
}
