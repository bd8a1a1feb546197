import type { ComponentChildren } from 'preact';

export interface ButtonTextProps {
  children: ComponentChildren;
  /** Stands below the text in small letters: `toPay(price)`. */
  price?: string;
  /** The reason why a tap would be refused, in the place of the price. The refusal itself answers as a toast. */
  obstacle?: string | null;
}

/** A button keeps its own text whatever happens, so that players find it again. */
export function ButtonText({ children, price, obstacle }: ButtonTextProps) {
  const below = obstacle ?? price;
  return below ? (
    <span class="button-text">
      <span>{children}</span> <small>{below}</small>
    </span>
  ) : (
    // Only what stands in an element is translated.
    <span>{children}</span>
  );
}
