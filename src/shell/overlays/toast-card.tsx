import { useEffect, useRef, useState } from 'preact/hooks';
import { textOrName } from '../../i18n/in-language';
import { nextFrame } from '../../platform/frames';
import { holdPage } from '../../ui/hold-page';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { frontmost } from './front';
import { LEVEL } from './levels';
import { placeForNotice } from './notice-place';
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
  const place = useRef<HTMLDivElement>(null);
  // A card may open by itself while a notice is on show.
  useEffect(() => {
    if (!shown) return;
    let front = frontmost()?.level;
    const watch = setInterval(() => {
      if (frontmost()?.level === front) return;
      front = frontmost()?.level;
      findRoom(place.current!);
    }, WATCH_MS);
    return () => clearInterval(watch);
  }, [shown]);
  return (
    <div
      ref={place}
      id="toast-container"
      role="status"
      class="pointer-events-none"
      style={{ zIndex: LEVEL.toast }}
    >
      {shown && <Card key={key} notice={shown} onArrival={() => findRoom(place.current!)} />}
    </div>
  );
}

const WATCH_MS = 300;

function findRoom(notices: HTMLElement): void {
  notices.style.top = '';
  const phone = notices.parentElement!;
  const belowBar = notices.offsetTop;
  notices.style.top = `${placeForNotice(phone, belowBar, notices.offsetHeight)}px`;
}

/** Frames that a notice waits for a screen that is still loading or sliding in. */
const PATIENCE = 60;

const isArriving = (): boolean =>
  document.querySelector('.view-enters > .awaited') !== null ||
  document
    .getAnimations()
    .some((each) => each.playState === 'running' && (each as CSSAnimation).animationName === 'view-enters');

/** Pixels that a finger moves in a tap. */
const STILL = 8;
type Pose = {
  transform: string;
  opacity: number;
  transition: string;
  /** Until the notice arrives, it doesn't hide what is measured below it. */
  visibility?: 'hidden';
};
const GONE = { transform: 'translateY(-60%)', opacity: 0 };
const SETTLE = 'cubic-bezier(0.16, 1, 0.3, 1)';
const glide = (ms: number) =>
  ['transform', 'opacity'].map((what) => `${what} min(${ms}ms, var(--longest-move)) ${SETTLE}`).join();

/**
 * `onArrival` decides where the notice stands. That depends on the screen, and what caused the notice often opens another
 * one at the same time, so it waits for that.
 */
function Card({ notice, onArrival }: { notice: Toast; onArrival: () => void }) {
  const [pose, setPose] = useState<Pose>({ ...GONE, visibility: 'hidden', transition: 'none' });
  const { leave, hold, wait, isLeaving } = useStay(
    () => setPose({ ...GONE, transition: glide(320) }),
    () => removeToast(notice),
  );
  const start = useRef({ x: 0, y: 0 });
  const [icon, badge] = LOOKS[notice.kind] ?? LOOKS.info!;
  const settle = (ms: number) => setPose({ transform: 'none', opacity: 1, transition: glide(ms) });

  const arrive = (patience = PATIENCE) => {
    if (patience > 0 && isArriving()) return nextFrame(() => arrive(patience - 1));
    onArrival();
    settle(420);
  };
  // The card must be drawn once where it comes from before it can slide in.
  useEffect(() => nextFrame(() => nextFrame(arrive)), []);

  const moved = (event: TouchEvent) => {
    const finger = event.changedTouches[0]!;
    return [finger.clientX - start.current.x, finger.clientY - start.current.y] as const;
  };
  const release = (event: TouchEvent) => {
    // Keeps the touch that removes the card from pressing anything below it.
    event.preventDefault();
    if (isLeaving()) return;
    const way = moved(event);
    if (isSwipedAway(...way)) return leave();
    if (event.type === 'touchend' && Math.hypot(...way) < STILL) return follow();
    settle(300);
    wait();
  };

  /** A tap puts the notice away, and opens what it speaks of. */
  const follow = () => {
    leave();
    notice.go?.();
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: Alerts list the same notice with a button
    // biome-ignore lint/a11y/useKeyWithClickEvents: Alerts list the same notice with a button
    <div
      onClick={follow}
      class={`cvt-toast ${isLeaving() ? '' : 'pointer-events-auto'} flex w-full max-w-[380px] touch-none items-center gap-2.5 rounded-[20px] border border-white/10 bg-riser py-2 pr-4 pl-2 shadow-[0_16px_40px_-12px_#000]`}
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
      <span class={`grid size-8 shrink-0 place-items-center rounded-full text-[14px] ${badge}`}>
        <Icon name={icon} />
      </span>
      <div class="min-w-0 flex-1">
        <p dir="auto" class="line-clamp-2 text-left text-body leading-tight font-bold break-words text-ink">
          {textOrName(notice.title)}
        </p>
        {notice.message && (
          <p dir="auto" class="mt-0.5 line-clamp-3 text-left text-[13px] leading-snug break-words text-ink-2">
            {textOrName(notice.message)}
          </p>
        )}
      </div>
      {notice.go && <Icon name="chevron-right" class="shrink-0 text-ink-3 text-small" />}
    </div>
  );
}

/**
 * A notice stays for six seconds or until the next press. The press that caused it may still be going on, so presses
 * only count after a moment.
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

  const wait = () => {
    stay.end = window.setTimeout(leave, 6000);
  };

  useEffect(() => {
    wait();
    const listen = setTimeout(() => {
      const options = { capture: true, passive: true, signal: stay.presses.signal };
      const press = ({ target }: Event) => {
        // A press on the notice itself follows it, or swipes it away.
        if (!(target as Element).closest?.('.cvt-toast')) leave();
      };
      document.addEventListener('touchstart', press, options);
      document.addEventListener('mousedown', press, options);
      // Typing on the phone's keyboard causes no press on the page.
      document.addEventListener('input', leave, options);
    }, 450);
    return () => {
      clearTimeout(stay.end);
      clearTimeout(listen);
      stay.presses.abort();
    };
  }, []);

  return { leave, hold: () => clearTimeout(stay.end), wait, isLeaving: () => stay.isLeaving };
}
