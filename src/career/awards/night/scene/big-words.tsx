import css from './hall.module.css';

interface BigWordsProps {
  children: string;
  /** In pixels, as long as the longest word has room. */
  size: number;
  class?: string;
}

/** A name that fills the hall. No word of it is ever broken. */
export function BigWords({ children, size, class: look = '' }: BigWordsProps) {
  const words = children.split(/(?<=\/)|\s+/);
  const widest = Math.max(...words.map(widthOf));
  return (
    <h1
      dir="auto"
      class={`figure ${css.big} ${look}`}
      style={{ '--size': `${size}px`, '--ems': widest, '--words': words.length }}
    >
      {words.map((word, place) => [
        // A line may end after a stroke, too.
        place > 0 && (words[place - 1]!.endsWith('/') ? <wbr key={place} /> : ' '),
        <span key={word} class={css.word} style={{ '--turn': place }}>
          {word}
        </span>,
      ])}
    </h1>
  );
}

/** In ems of this wide face. */
const widthOf = (word: string): number =>
  [...word].reduce((sum, letter) => sum + (letter === letter.toLowerCase() ? 0.68 : 0.88), 0.1);
