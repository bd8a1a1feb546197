import css from './hall.module.css';

interface BigWordsProps {
  /** A name, or a text that is already in the player's language. */
  children: string;
  /** The size in pixels. It gets smaller if the longest word doesn't fit. */
  size: number;
}

/** A name in very large letters. Words are never broken. */
export function BigWords({ children, size }: BigWordsProps) {
  const words = children.replace(/[/・]/g, '$& ').trim().split(/\s+/);
  const widest = Math.max(...words.map(widthOf));
  /** A line can also break after a slash, or after the dot between two Japanese words. */
  const isJoined = (word = ''): boolean => /[/・]$/.test(word) && !children.includes(`${word} `);
  return (
    <h1
      dir="auto"
      class={`figure ${css.big}`}
      style={{ '--size': `${size}px`, '--ems': widest, '--words': words.length }}
    >
      {words.map((word, place) => [
        place > 0 && (isJoined(words[place - 1]) ? <wbr key={place} /> : ' '),
        <span key={word} translate={false} class={css.word} style={{ '--turn': place }}>
          {word}
        </span>,
      ])}
    </h1>
  );
}

/** The approximate width in ems. Chinese characters, kana and Hangul fill a square. */
const widthOf = (word: string): number =>
  [...word].reduce(
    (sum, letter) => sum + (letter >= '\u1100' ? 1 : letter === letter.toLowerCase() ? 0.68 : 0.88),
    0.1,
  );
