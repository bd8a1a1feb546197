import type { ComponentChildren } from 'preact';
import { formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { LABEL_SHARE_OF_SHOWS } from '../../../live/tours/tickets/settlement';
import { closeModal } from '../../../shell/overlays/modal';
import { ProgressBar } from '../../../ui/progress-bar';
import { percentRecouped, unrecoupedAdvance } from '../advance';

export const ofTours = (): string => sentence`Label takes ${100 * LABEL_SHARE_OF_SHOWS}%`;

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

/** How much of all advances has been paid back. */
export function Recoupment() {
  const percent = percentRecouped();
  const colour =
    percent === 100 ? 'var(--color-up)' : percent > 50 ? 'var(--color-gold)' : 'var(--color-down)';
  return (
    <section class="card">
      <p class="title text-[17px]" style={{ color: colour }}>
        {percent}% cleared
      </p>
      <ProgressBar value={percent / 100} colour={colour} label="Advance recouped" class="mt-2.5" />
      <p class="small mt-2.5 flex justify-between gap-4">
        <span>
          {percent === 100
            ? 'Fully recouped. You receive full royalties.'
            : `${formatMoney(unrecoupedAdvance())} still owed before full royalties begin.`}
        </span>
        <span class="shrink-0">{formatMoney(state.label.cashAdvance)} total</span>
      </p>
    </section>
  );
}
