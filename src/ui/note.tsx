import type { ComponentChildren } from 'preact';
import { Icon } from './icon';

/** Something that the player should know before they decide. */
export const Note = ({ icon, children }: { icon: string; children: ComponentChildren }) => (
  <p role="note" class="mt-3 mb-4 flex gap-2.5 rounded-tile bg-riser px-3.5 py-3 text-[14px]">
    <Icon name={icon} class="mt-0.5 text-gold" />
    <span class="min-w-0">{children}</span>
  </p>
);
