import type { ComponentType, FunctionComponent } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { answerThrown, missed, type NotLoaded, orRefuse } from '../core/refusal';
import { untilShown, untilThere } from '../core/wait';
import { goBack } from './router/path';
import { LoadingCard } from './stand-in';

interface OnDemand<Props> extends FunctionComponent<Props> {
  /** Loads the screen before it is opened, so that the player can stay where they are until then. */
  fetch(): Promise<ComponentType<Props>>;
}

/**
 * A screen that comes with the rest of the game, a moment after the dashboard. Whoever opens it before that is told, and
 * sees it as soon as it is there. A card waits with `fetched` instead, and opens when it can be read.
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
    useEffect(() => {
      if (Loaded) return;
      let isLeft = false;
      const draw = async (screen: ComponentType<Props>) => {
        if (missed.value?.again === come) {
          missed.set(null);
          // The focus returns to the place first, and is then led to the title.
          await untilShown();
        }
        show(() => screen);
      };
      const tell = (missing: NotLoaded) =>
        isLeft || answerThrown(Object.assign(missing, { again: come, leave: goBack }));
      const come = () => orRefuse(fetch()).then(draw, tell);
      void come();
      void untilThere(fetch).then(draw);
      return () => {
        isLeft = true;
      };
    }, []);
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
