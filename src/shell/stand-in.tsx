import { type ComponentChildren, createContext } from 'preact';
import { useContext, useLayoutEffect } from 'preact/hooks';
import { withoutScreen } from './router/without-screen';

/** The key of the view or app that is being drawn. */
export const AtPlace = createContext('');

/** Shown while a screen is loading or after it has failed. The player can leave it at once. */
export function StandIn({ role, children }: { role: 'status' | 'alert'; children: ComponentChildren }) {
  const place = useContext(AtPlace);
  useLayoutEffect(() => {
    withoutScreen.add(place);
    return () => void withoutScreen.delete(place);
  }, [place]);
  return (
    <div
      role={role}
      class="way-back-room flex h-full flex-col items-center justify-center gap-4 bg-night px-8 text-center"
    >
      {children}
    </div>
  );
}
