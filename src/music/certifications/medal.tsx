import css from './certifications.module.css';
import type { Level } from './ladder';

/** "3× PLATINUM" stands in two lines. */
const MULTIPLE = /^(\d+)\s*[×x]\s+(.+)$/i;

/** A round badge of the MIAA, in the metal of its level. */
export function Medal({ level, award }: { level: Level; award: string }) {
  const [, times, metal = award] = MULTIPLE.exec(award) ?? [];
  return (
    <span role="img" aria-label={award} class={`sign ${css.medal}`} data-metal={level}>
      <small>MIAA</small>
      {times && <b>{times}×</b>}
      <b>{metal}</b>
    </span>
  );
}

/** The sign of the MIAA in its own rooms. */
export const Wordmark = () => <span class={`sign ${css.wordmark}`}>MIAA</span>;
