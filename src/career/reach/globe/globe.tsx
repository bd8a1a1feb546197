import { useLayoutEffect, useRef } from 'preact/hooks';
import type { Shown } from './draw-globe';
import css from './globe.module.css';
import { type Globe as Mounted, mountGlobe } from './mount-globe';

/** A globe of dots that the player can turn. It turns by itself to the chosen place. */
export function Globe({ class: classes = '', ...shown }: Shown & { class?: string }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const globe = useRef<Mounted>(undefined);

  useLayoutEffect(() => {
    globe.current = mountGlobe(canvas.current!, shown);
    return () => globe.current?.leave();
  }, []);
  useLayoutEffect(() => globe.current?.show(shown));

  return (
    <div class={`${css.globe} ${classes}`}>
      <canvas
        ref={canvas}
        tabIndex={0}
        role="img"
        aria-label="Globe of your fans. Use the arrow keys to turn it."
      />
    </div>
  );
}
