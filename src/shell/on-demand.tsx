import type { ComponentType, FunctionComponent } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { type NotLoaded, orRefuse } from '../core/refusal';
import { FaultNotice } from './screen-fault';
import { LoadingCard } from './stand-in';

let restart = (): unknown => location.reload();
/** Says how a player gets to the new game after an update, without losing anything. */
export const restartWith = (way: () => unknown): void => {
  restart = way;
};

interface OnDemand<Props> extends FunctionComponent<Props> {
  /** Loads the screen before it is opened, so that it is drawn at once. */
  fetch(): Promise<ComponentType<Props>>;
}

/**
 * A screen that comes with the rest of the game, a moment after the dashboard. If it doesn't, the place where it is drawn
 * says so and offers to try again. A card waits with `fetched` instead, and opens when it can be read.
 */
export function onDemand<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
): OnDemand<Props> {
  let loaded: ComponentType<Props> | undefined;
  const fetch = async () => {
    loaded ??= await load();
    return loaded;
  };
  function Screen(props: Props) {
    const [Loaded, show] = useState(() => loaded);
    const [missing, miss] = useState<NotLoaded | null>(null);
    const come = () => orRefuse(fetch()).then((screen) => show(() => screen), miss);
    useEffect(() => {
      if (!Loaded) void come();
    }, []);
    useEffect(() => {
      // It may still come after the player has heard that it hasn't.
      const again = missing ? setTimeout(come, missing.againIn) : undefined;
      return () => clearTimeout(again);
    }, [missing]);
    if (Loaded) return <Loaded {...props} />;
    const retry = () => {
      miss(null);
      void come();
    };
    if (missing) {
      const onRetry = missing.isGone ? () => restart() : retry;
      return <FaultNotice onRetry={onRetry}>{missing.message}</FaultNotice>;
    }
    return (
      // Appears after a short delay, because most screens load faster than that.
      <div class="awaited h-full [animation:fades-in_0.2s_0.3s_backwards]">
        <LoadingCard />
      </div>
    );
  }
  return Object.assign(Screen, { fetch });
}
