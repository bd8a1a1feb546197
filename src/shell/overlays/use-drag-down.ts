import { useState } from 'preact/hooks';
import { leaveTextField } from '../../platform/keyboard';
import { holdPage } from '../../ui/hold-page';

/** Lets the player close a panel by dragging its upper edge down, or by a flick. */
export function useDragDown(close: () => void) {
  const [grip, setGrip] = useState<{ x: number; y: number; at: number } | null>(null);
  const [pulled, setPulled] = useState(0);

  const release = (event: PointerEvent) => {
    if (!grip) return;
    const speed = pulled / Math.max(1, event.timeStamp - grip.at);
    setGrip(null);
    setPulled(0);
    if (pulled <= 24 || (pulled <= 100 && speed <= 0.5)) return;
    leaveTextField();
    close();
  };

  return {
    panel: {
      transform: pulled ? `translateY(${pulled}px)` : undefined,
      transition: grip ? 'none' : undefined,
    },
    edge: {
      onPointerDown(event: PointerEvent) {
        // If the drag captured this press, the close button would never get it.
        if ((event.target as HTMLElement).closest('button')) return;
        (event.currentTarget as HTMLElement).setPointerCapture(event.pointerId);
        setGrip({ x: event.clientX, y: event.clientY, at: event.timeStamp });
      },
      onPointerMove(event: PointerEvent) {
        if (grip) setPulled(Math.max(0, event.clientY - grip.y));
      },
      onPointerUp: release,
      onPointerCancel: release,
      onTouchMove(event: TouchEvent) {
        if (grip) holdPage(event, grip);
      },
    },
  };
}
