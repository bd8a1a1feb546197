import { GrowingField } from '../../ui/growing-field';
import css from './create.module.css';

const LONGEST = 120;

interface StageNameProps {
  name: string;
  isReplaced: boolean;
  onChange: (name: string) => void;
}

/** The stage name on the sleeve. It can be edited there. */
export function StageName({ name, isReplaced, onChange }: StageNameProps) {
  const { size, stretch, ems } = nameType(name || 'Artist name');
  return (
    <GrowingField
      id="input-name"
      class={css.stageName}
      style={{ '--size': `${size}px`, '--stretch': `${stretch}%`, '--ems': ems }}
      label="Artist name"
      placeholder="Artist name"
      longest={LONGEST}
      value={name}
      isReplaced={isReplaced}
      onChange={onChange}
    />
  );
}

/** Scripts with square letters, in which a line can break after any letter. */
const SQUARE = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u;

const SETTINGS = [
  { upTo: 8, size: 60, stretch: 125, letter: 0.78 },
  { upTo: 14, size: 50, stretch: 112, letter: 0.7 },
  { upTo: 26, size: 42, stretch: 90, letter: 0.58 },
  { upTo: 44, size: 33, stretch: 78, letter: 0.52 },
  { upTo: 80, size: 25, stretch: 75, letter: 0.5 },
] as const;
const ONE_LINE = 14;
const SMALLEST = { size: 19, stretch: 75, letter: 0.5 };

/**
 * The font size and width for a name on a sleeve. The longer the name, the smaller and narrower. `ems` is the width of
 * a line or, if there are several, of the longest word.
 */
export function nameType(name: string) {
  const letters = [...name.trim()];
  const length = letters.reduce((sum, letter) => sum + (SQUARE.test(letter) ? 1.7 : 1), 0);
  const { size, stretch, letter } = SETTINGS.find(({ upTo }) => length <= upTo) ?? SMALLEST;
  const words = name.split(/[\s-]+/).filter((word) => !SQUARE.test(word));
  const longest = Math.max(1, ...words.map((word) => [...word].length));
  const isOneLine = length <= ONE_LINE;
  return { size, stretch, isOneLine, ems: Math.max(1, letter * (isOneLine ? length : longest)) };
}
