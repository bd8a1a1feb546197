import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { Icon } from './icon';

interface FoldProps {
  title: string;
  /** Drawn when it is open. */
  children: () => ComponentChildren;
}

/** A line that opens what only some players want to see. */
export function Fold({ title, children }: FoldProps) {
  const [isUnfolded, unfold] = useState(false);
  return (
    <>
      <button
        type="button"
        aria-expanded={isUnfolded}
        class="mt-2 flex min-h-12 w-full items-center justify-between gap-3 border-line border-t text-left active:opacity-60"
        onClick={() => unfold(!isUnfolded)}
      >
        <b class="font-[640]">{title}</b>
        <Icon name={isUnfolded ? 'chevron-up' : 'chevron-down'} class="text-ink-3 text-small" />
      </button>
      {isUnfolded && children()}
    </>
  );
}
