import type { ComponentChildren } from 'preact';
import { formatMoney } from '../../../core/format';
import { closeModal } from '../../../shell/overlays/modal';

/** An amount with a minus sign. The invisible character keeps the two on one line. */
export const minus = (dollars: number): string => `-\u2060${formatMoney(dollars)}`;

/** Closes the card first, because the answer may open another one. */
export const answering = (act: () => unknown) => () => {
  closeModal();
  act();
};

interface LineProps {
  name: string;
  tone?: 'up' | 'down';
  children: ComponentChildren;
}

/** A name with its value. */
export const Line = ({ name, tone, children }: LineProps) => (
  <p class="flex items-baseline justify-between gap-x-4 text-[14px] large-text:flex-wrap">
    <span class="text-ink-2">{name}</span>
    <b class={`text-right font-[660] ${tone === 'up' ? 'text-up' : tone === 'down' ? 'text-down' : ''}`}>
      {children}
    </b>
  </p>
);
