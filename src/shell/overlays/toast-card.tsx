import { useEffect, useRef, useState } from 'preact/hooks';
import { textOrName } from '../../i18n/in-language';
import { nextFrame } from '../../platform/frames';
import { holdPage } from '../../ui/hold-page';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { LEVEL } from './levels';
import { noticeTitle } from './notice-title';
import { removeToast, type Toast, toast } from './toast';
import { followFinger, isSwipedAway } from './toast-swipe';
import { useKeyOf } from './use-lingering';

const LOOKS: Record<string, [icon: string, badge: string]> = {
  success: ['check', 'bg-up/15 text-up'],
  error: ['xmark', 'bg-down/15 text-down'],
  warning: ['exclamation', 'bg-gold/15 text-gold'],
  locked: ['lock', 'bg-gold/15 text-gold'],
  info: ['bell', 'bg-violet-soft text-violet-light'],
};

/** A short notice at the top of the screen. It disappears by itself. */
export function ToastCard() {
  const shown = useLive(toast);
  // Every notice gets a new card, so that the timers of the last one stop.
  const key = useKeyOf(shown);
  return (
    <div id="toast-container" role="status" class="pointer-events-none" style={{ zIndex: LEVEL.toast }}>
      {shown && <Card key={key} notice={shown} />}
    </div>
  );
}

type Pose = Record<'transform' | 'transition', string> & { opacity: number };
const GONE = { transform: 'translateY(-140%)', opacity: 0 };
const SETTLE = 'cubic-bezier(0.16, 1, 0.3, 1)';
const glide = (ms: number) =>
  ['transform', 'opacity'].map((what) => `${what} min(${ms}ms, var(--longest-move)) ${SETTLE}`).join();

/** One line each. Players who need large letters get more. */
const LINE = 'truncate text-left in-[.large-text]:whitespace-normal';

function Card({ notice }: { notice: Toast }) {
  const [pose, setPose] = useState<Pose>({ ...GONE, transition: 'none' });
  const { leave, hold, isLeaving } = useStay(
    () => setPose({ ...GONE, transition: glide(320) }),
    () => removeToast(notice),
  );
  const start = useRef({ x: 0, y: 0 });
  const [icon, badge] = LOOKS[notice.kind] ?? LOOKS.info!;
  const settle = (ms: number) => setPose({ transform: 'none', opacity: 1, transition: glide(ms) });

  // The card must be drawn once where it comes from before it can slide in.
  useEffect(() => nextFrame(() => nextFrame(() => settle(420))), []);

  const moved = (event: TouchEvent) => {
    const finger = event.changedTouches[0]!;
    return [finger.clientX - start.current.x, finger.clientY - start.current.y] as const;
  };
  const release = (event: TouchEvent) => {
    // Keeps the touch that removes the card from pressing anything below it.
    event.preventDefault();
    if (isLeaving()) return;
    if (isSwipedAway(...moved(event))) leave();
    else settle(300);
  };

  return (
    <div
      // On its way in and out it passes over the header, whose buttons must not lose a tap to it.
      class={`cvt-toast ${isLeaving() || pose.opacity === 0 ? '' : 'pointer-events-auto'} flex w-full max-w-[380px] touch-none items-center gap-2.5 rounded-[24px] border border-white/10 bg-riser py-2.5 pr-4 pl-2.5 shadow-[0_16px_40px_-12px_#000]`}
      style={pose}
      onTouchStart={(event) => {
        if (isLeaving()) return;
        const finger = event.changedTouches[0]!;
        start.current = { x: finger.clientX, y: finger.clientY };
        hold();
      }}
      onTouchMove={(event) => {
        holdPage(event, start.current);
        const drag = isLeaving() ? null : followFinger(...moved(event));
        if (!drag) return;
        const transform = `translate(${drag.x}px, ${drag.y}px)`;
        setPose({ transform, opacity: drag.opacity, transition: 'none' });
      }}
      onTouchEnd={release}
      onTouchCancel={release}
    >
      <span class={`grid size-9 shrink-0 place-items-center rounded-full text-[15px] ${badge}`}>
        <Icon name={icon} />
      </span>
      <div class="min-w-0 flex-1">
        <p dir="auto" class={`${LINE} text-body leading-tight font-bold text-ink`}>
          {textOrName(noticeTitle(notice.title))}
        </p>
        {notice.message && (
          <p dir="auto" class={`${LINE} mt-0.5 text-[13px] leading-snug text-ink-2`}>
            {textOrName(notice.message)}
          </p>
        )}
      </div>
    </div>
  );
}

/**
 * A notice stays for six seconds or until the next press anywhere. The press that caused it may still be going on, so
 * presses only count after a moment. `hold` keeps it until then, because the player has touched it.
 */
function useStay(onLeave: () => void, onGone: () => void) {
  const stay = useRef({ isLeaving: false, end: 0, presses: new AbortController() }).current;

  const leave = () => {
    if (stay.isLeaving) return;
    stay.isLeaving = true;
    stay.presses.abort();
    clearTimeout(stay.end);
    onLeave();
    stay.end = window.setTimeout(onGone, 340);
  };

  useEffect(() => {
    stay.end = window.setTimeout(leave, 6000);
    const listen = setTimeout(() => {
      const options = { capture: true, passive: true, signal: stay.presses.signal };
      document.addEventListener('touchstart', leave, options);
      document.addEventListener('mousedown', leave, options);
      // The phone's keyboard is pressed outside the page.
      document.addEventListener('input', leave, options);
    }, 450);
    return () => {
      clearTimeout(stay.end);
      clearTimeout(listen);
      stay.presses.abort();
    };
  }, []);

  return { leave, hold: () => clearTimeout(stay.end), isLeaving: () => stay.isLeaving };
}
