import type { ComponentType, FunctionComponent } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { fetchPart } from '../platform/fetch-part';
import { FaultNotice } from './screen-fault';
import { LoadingCard } from './stand-in';

interface OnDemand<Props> extends FunctionComponent<Props> {
  /** Loads the screen before it is opened, so that the player can stay where they are until then. */
  fetch(): Promise<ComponentType<Props>>;
}

/**
 * A screen whose script is loaded when it is first opened, to keep the start of the game fast. If loading fails, the
 * player can try again.
 */
export function onDemand<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
): OnDemand<Props> {
  let loaded: ComponentType<Props> | null = null;
  const fetch = async () => {
    loaded ??= await load();
    return loaded;
  };
  function Screen(props: Props) {
    const [Loaded, show] = useState(() => loaded);
    const [isMissing, setMissing] = useState(false);
    useEffect(() => {
      if (Loaded || isMissing) return;
      fetchPart(fetch()).then(
        (screen) => show(() => screen),
        (error: unknown) => {
          console.error('[VIEW FETCH]', error);
          setMissing(true);
        },
      );
    }, [isMissing]);
    if (isMissing) {
      return <FaultNotice onRetry={() => setMissing(false)}>This screen didn't load.</FaultNotice>;
    }
    if (Loaded) return <Loaded {...props} />;
    return (
      // Appears after a short delay, because most screens load faster than that.
      <div class="awaited h-full [animation:fades-in_0.2s_0.3s_backwards]">
        <LoadingCard />
      </div>
    );
  }
  return Object.assign(Screen, { fetch });
}
