/*
 * Renders a focusable canvas and leaves all drawing and input to `mountGlobe`, which works on the
 * element itself.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import css from './globe.module.css';
import { mountGlobe } from './mount-globe';

/** A globe of dots that the player can turn. */
export function Globe({ class: classes = '' }: { class?: string }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  // Mounts once; the function it returns takes the listeners away on unmount.
  useLayoutEffect(() => mountGlobe(canvas.current!), []);
  return (
    <canvas
      ref={canvas}
      class={`${css.globe} ${classes}`}
      tabIndex={0}
      role="img"
      aria-label="Globe. Use the arrow keys to turn it."
    />
  );
}
