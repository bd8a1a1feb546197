import { type ComponentChildren, createContext } from 'preact';
import { useContext, useLayoutEffect } from 'preact/hooks';
import { Icon } from '../ui/icon';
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

/** Shown while a screen is being loaded. */
export const LoadingCard = ({ line }: { line?: string }) => (
  <StandIn role="status">
    <Icon
      name="circle-notch"
      class="animate-spin text-[36px] text-violet drop-shadow-[0_0_12px_var(--color-violet)]"
    />
    {line ? (
      <span class="text-ink-2">{line}</span>
    ) : (
      <span class="text-label font-black tracking-[0.25em] text-white/30">LOADING</span>
    )}
  </StandIn>
);
