/*
 * Shows a risk in its colour; High and Extreme share the same one.
 */
import type { Risk } from './business-kinds.data';

export const TONES: Record<Risk, string> = {
  Low: 'text-up',
  Med: 'text-gold',
  High: 'text-down',
  Extreme: 'text-down',
};

export const RiskWord = ({ risk }: { risk: Risk }) => (
  <>
    Risk: <b class={TONES[risk]}>{risk}</b>
  </>
);
