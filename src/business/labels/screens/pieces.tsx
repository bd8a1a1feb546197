import type { ComponentChildren } from 'preact';
import { formatMoney } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { LABEL_SHARE_OF_SHOWS } from '../../../live/tours/label-share';
import { ProgressBar } from '../../../ui/progress-bar';
import { keptInWords } from '../masters';
import { lossOfLabel, unrecoupedAdvance } from '../written-off';

/** Promises outside the contract have no effect in the game, and the player should know that. */
export const TALK = "Just talk. It isn't in the contract, and none of your numbers depend on it.";
export const INTENT = 'A statement of intent. Neither side can be held to it.';

export const ofTours = (): string => sentence`Label takes ${100 * LABEL_SHARE_OF_SHOWS}%`;

/** An amount with a minus sign. The invisible character keeps the two on one line. */
export const minus = (dollars: number): string => `−\u2060${formatMoney(dollars)}`;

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
  const advance = orZero(state.label.cashAdvance);
  const repaid = orZero(state.label.recouped);
  const percent = advance > 0 ? Math.min(100, Math.floor((repaid / advance) * 100)) : 100;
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
        <span class="shrink-0">{formatMoney(advance)} total</span>
      </p>
    </section>
  );
}

/** Explains what happens to the advance and the recordings when the player leaves. */
export function OnLeaving() {
  const kept = keptInWords();
  return (
    <>
      {kept && <p class="small text-down">{kept}. If you buy your masters back first, they're yours.</p>}
      <Forgiven />
    </>
  );
}

function Forgiven() {
  const left = unrecoupedAdvance();
  const loss = lossOfLabel();
  if (left <= 0) return null;
  return (
    <p class="small">
      They'll write off the {formatMoney(left)} you haven't paid back.{' '}
      {loss > 0
        ? `The next label will hear that they lost ${formatMoney(loss)} on you, and take that off your advance.`
        : "They've earned more than that from you."}
    </p>
  );
}

/** Explains why lost advances make other labels offer less. */
export function WrittenOff({ class: place = '' }: { class?: string }) {
  const { advancesWrittenOff } = state;
  if (advancesWrittenOff <= 0) return null;
  return (
    <p class={`small ${place}`}>
      Past labels lost {formatMoney(advancesWrittenOff)} on you. New ones take that off your advance.
    </p>
  );
}
