import type { ComponentChildren } from 'preact';
import { inFull, type Need, whyNotPay } from '../common/price';

export interface ButtonTextProps {
  children: ComponentChildren;
  /** Stands below the text, or what the player lacks for it. */
  price?: Need;
  /** The reason why a tap would be refused. It stands below the text; the refusal itself answers as a toast. */
  obstacle?: string | null;
}

/** A button keeps its own text whatever happens, so that players find it again. */
export function ButtonText({ children, price, obstacle }: ButtonTextProps) {
  const reason = obstacle ?? (price && whyNotPay(price));
  const below = reason ?? (price && inFull(price));
  return below ? (
    <span class="button-text">
      <span>{children}</span> <small>{below}</small>
    </span>
  ) : (
    children
  );
}
