import type { ComponentType, FunctionComponent } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { reloadCareer } from '../core/saving/reload-career';
import { fetchPart } from '../platform/fetch-part';
import { LoadingCard } from './loading-card';

interface OnDemand<Props> extends FunctionComponent<Props> {
  /** Ahead of its first drawing, for whoever wants to leave the player where they are until then. */
  fetch(): Promise<ComponentType<Props>>;
}

/**
 * A screen whose script is fetched when it is first opened, so that it costs the start of the game nothing. When that
 * fails it counts as a screen that could not be drawn, and trying again fetches anew.
 */
export function onDemand<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
): OnDemand<Props> {
  let loaded: ComponentType<Props> | null = null;
  const fetch = async () => {
    loaded ??= await fetchPart(load, reloadCareer);
    return loaded;
  };
  function Screen(props: Props) {
    const [Loaded, show] = useState(() => loaded);
    const [fault, setFault] = useState<{ error: unknown } | null>(null);
    useEffect(() => {
      if (Loaded) return;
      fetch().then(
        (screen) => show(() => screen),
        (error: unknown) => setFault({ error }),
      );
    }, []);
    if (fault) throw fault.error;
    if (Loaded) return <Loaded {...props} />;
    return (
      // Mostly it comes at once, and this is never seen.
      <div class="awaited h-full [animation:fades-in_0.2s_0.3s_backwards]">
        <LoadingCard />
      </div>
    );
  }
  return Object.assign(Screen, { fetch });
}
