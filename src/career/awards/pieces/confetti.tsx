/*
 * Scatters 100 randomly styled pieces over its container.
 */
import { useState } from 'preact/hooks';
import { seededChance } from '../../../core/chance';
import css from './confetti.module.css';

const PIECES = 100;
const COLOURS = [
  '#ffd700',
  '#ff6b6b',
  '#a855f7',
  '#4ade80',
  '#fb923c',
  '#38bdf8',
  '#f472b6',
  '#ffffff',
  '#c8a2ff',
  '#fde047',
];

/** Confetti that falls once over its container. Different every time. */
export function Confetti() {
  // The initializer runs once per mount, so the pieces keep their look when the page renders
  // again, for instance while a speech is typed.
  const [pieces] = useState(() => {
    const roll = seededChance(performance.now());
    return Array.from({ length: PIECES }, () => piece(roll));
  });
  return (
    <div class={css.confetti} aria-hidden="true">
      {pieces.map((style, place) => (
        <i key={place} style={style} />
      ))}
    </div>
  );
}

function piece(roll: () => number) {
  const size = 5 + 10 * roll();
  // One roll decides both outline and height: 0.3 gives a sharp square, 0.5 a rounded one, 0.65 a
  // rounded strip and 0.8 an ellipse. At size 10 the last two are 4 pixels high.
  const shape = roll();
  return {
    width: `${size}px`,
    height: `${shape > 0.6 ? 0.4 * size : size}px`,
    borderRadius: shape > 0.7 ? '50%' : shape > 0.4 ? '2px' : '0',
    background: COLOURS[Math.floor(COLOURS.length * roll())],
    left: `${100 * roll()}%`,
    '--turn': `${360 * roll()}deg`,
    '--shine': 0.7 + 0.3 * roll(),
    animationDuration: `${1.8 + 2.8 * roll()}s`,
    animationDelay: `${1.2 * roll()}s`,
  };
}
