import type { ComponentChildren } from 'preact';

interface WithInitialsProps {
  initials: string;
  /** The diameter of the portrait. */
  size: number;
  /** The portrait. */
  children: ComponentChildren;
}

/** A round portrait with the person's initials in a small badge on its edge. */
export function WithInitials({ initials, size, children }: WithInitialsProps) {
  const badge = Math.max(20, size * 0.36);
  return (
    <span class="relative inline-flex shrink-0">
      {children}
      <b
        class="sign -bottom-1 -left-1 absolute grid place-items-center rounded-full bg-riser font-[740] text-ink leading-none ring-2 ring-stage"
        style={{ width: `${badge}px`, height: `${badge}px`, fontSize: `${Math.max(10, badge * 0.42)}px` }}
      >
        {initials}
      </b>
    </span>
  );
}
