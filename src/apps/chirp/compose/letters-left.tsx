import css from './compose.module.css';

const ADVISED = 280;

/** How much of a good length is left. Nobody is stopped from writing more. */
export function LettersLeft({ text }: { text: string }) {
  const used = text.length;
  const left = ADVISED - used;
  const look = left < 20 ? css.over : left < 60 ? css.near : '';
  return (
    <div class={`${css.letters} ${look}`}>
      <i style={{ '--used': Math.min(1, used / ADVISED) }} />
      <span>{left}</span>
    </div>
  );
}
