import css from './compose.module.css';

const ADVISED = 280;

/** Shows how many letters remain of a good length. Longer posts are allowed. */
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
