import type { ComponentType } from 'preact';
import { useEffect, useState } from 'preact/hooks';

/**
 * A screen whose script is fetched when it is first opened, so that it costs the start of the game nothing. When that
 * fails it counts as a screen that could not be drawn, and trying again fetches anew.
 */
export function onDemand(load: () => Promise<ComponentType>): ComponentType {
  let loaded: ComponentType | null = null;
  return function OnDemand() {
    const [fault, setFault] = useState<{ error: unknown } | null>(null);
    const [, redraw] = useState(0);
    useEffect(() => {
      if (loaded) return;
      load().then(
        (screen) => {
          loaded = screen;
          redraw(1);
        },
        (error: unknown) => setFault({ error }),
      );
    }, []);
    if (fault) throw fault.error;
    const Screen = loaded;
    return Screen && <Screen />;
  };
}
