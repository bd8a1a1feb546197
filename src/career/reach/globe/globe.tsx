import { useLayoutEffect, useRef } from 'preact/hooks';
import type { Light } from './draw-globe';
import css from './globe.module.css';
import { type Globe as Mounted, mountGlobe } from './mount-globe';

interface GlobeProps {
  lights: readonly Light[];
  class?: string;
}

/** A globe of dots that the player can turn. It turns by itself to the chosen place. */
export function Globe({ lights, class: classes = '' }: GlobeProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const globe = useRef<Mounted>(undefined);
  const chosen = lights.findIndex(({ isChosen }) => isChosen);
  const shown = useRef(chosen);

  useLayoutEffect(() => {
    globe.current = mountGlobe(canvas.current!);
    return () => globe.current?.leave();
  }, []);
  useLayoutEffect(() => globe.current?.light(lights));
  useLayoutEffect(() => {
    if (chosen !== shown.current) globe.current?.turnTo(lights[chosen]!);
    shown.current = chosen;
  }, [chosen]);

  return (
    <div class={`${css.globe} ${classes}`}>
      <canvas ref={canvas} tabIndex={0} role="img" aria-label="Globe of your fans. The arrow keys turn it." />
    </div>
  );
}
