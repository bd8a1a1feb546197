import type { JSX } from 'preact';
import { useRef, useState } from 'preact/hooks';
import { closeKeyboard, selectAll } from './growing-field';
import { asTyped, plainDigits, typedFigure, typedNumber } from './typed-amount';

/** Higher numbers can't be counted exactly. */
const HIGHEST = 1e15;

interface NumberInputProps
  extends Pick<JSX.IntrinsicElements['input'], 'id' | 'class' | 'placeholder' | 'onFocus'> {
  /** Null if the field is empty. */
  value: number | null;
  onChange: (value: number | null) => void;
  /** What counts as long as the player hasn't typed anything. */
  usual?: number;
  least?: number;
  most?: number;
  /**
   * What stands after the decimal point counts, too: for cents, or for the thousandths of a coin or share. Everywhere else
   * it doesn't.
   */
  allowsParts?: boolean | 'thousandths';
  /** Keeps a typed part of a whole, because a rule refuses it. */
  keepsParts?: boolean;
  /** Takes figures of any size, also below 0. */
  isFree?: boolean;
  /** Called when the player has typed something and leaves the field. */
  onLeave?: () => void;
}

/**
 * Every field for a number. While the player types, it shows exactly what they typed, or nothing, and not what stood
 * there before. When they leave it, it shows the number that counts.
 */
export function NumberInput(props: NumberInputProps) {
  const {
    value,
    onChange,
    usual,
    least = 0,
    most = HIGHEST,
    allowsParts,
    keepsParts,
    isFree,
    onLeave,
    onFocus,
    ...look
  } = props;
  const [typed, type] = useState<string | null>(null);
  const [isComposing, compose] = useState(false);
  /** The player looks at another app, and will go on typing. */
  const isAway = useRef(false);
  const read = (given: string): number | null => {
    const text = plainDigits(given);
    if (isFree) return typedFigure(text);
    if (!/\d/.test(text)) return null;
    const number = typedNumber(text, allowsParts === 'thousandths');
    return Math.min(most, allowsParts || keepsParts ? number : Math.floor(number));
  };
  // A button beside the field can set another number while the keyboard is open.
  const isTyped = typed !== null && (isComposing || (read(typed) ?? 0) === (value ?? 0));
  const take = (event: { currentTarget: HTMLInputElement; isComposing?: boolean }) => {
    const { currentTarget, isComposing = false } = event;
    // Some keyboards write whole words. If the field changed one that isn't complete, they would write it twice.
    const text = isComposing
      ? currentTarget.value
      : plainDigits(currentTarget.value).replace(isFree ? /[^\d.,e+−-]/gi : /[^\d.,]/g, '');
    if (text !== currentTarget.value) currentTarget.value = text;
    compose(isComposing);
    type(text);
    onChange(read(text));
  };
  const leave = () => {
    if (typed === null) return;
    type(null);
    if (value !== null && value < least && !isFree) onChange(least);
    onLeave?.();
  };
  return (
    <input
      placeholder="0"
      {...look}
      // On iPhones, no keypad for numbers has a minus.
      inputMode={isFree ? 'text' : allowsParts ? 'decimal' : 'numeric'}
      enterkeyhint="done"
      autocomplete="off"
      maxLength={18}
      value={isTyped ? typed : asTyped(value ?? usual ?? '')}
      onInput={take}
      onCompositionEnd={take}
      onFocus={(event) => {
        if (!isAway.current) selectAll(event.currentTarget);
        onFocus?.(event);
      }}
      onBlur={() => {
        // Since the last look at another app, nothing may have been typed.
        const isHalfTyped = typed === null ? isAway.current : typed !== '';
        isAway.current = isHalfTyped && !document.hasFocus();
        leave();
      }}
      onKeyDown={closeKeyboard}
    />
  );
}
