/*
 * Draws the single notice of a long operation and takes it away again by itself. `OperationNotice`
 * follows `currentOperation`; `Card` looks up icon, colour and duration by status, lets the notice
 * leave when that time is over, and then clears the shared value.
 */
import { useEffect, useState } from 'preact/hooks';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { LEVEL } from './levels';
import { currentOperation, dismissOperationNotice, type OperationNotice as Notice } from './operation-notice';
import './overlays.css';

const LOOKS = {
  working: ['spinner', 'animate-spin [animation-duration:0.8s] text-violet-light', 12_000],
  success: ['check', 'text-up', 2_200],
  error: ['xmark', 'text-down', 3_200],
} as const;

export function OperationNotice() {
  const notice = useLive(currentOperation);
  return notice && <Card notice={notice} />;
}

function Card({ notice }: { notice: Notice }) {
  const [icon, look, stay] = LOOKS[notice.status];
  // Holds the notice itself, not a flag: once a newer one arrives, `left === notice` is false
  // without any reset.
  const [left, setLeft] = useState<Notice | null>(null);
  // Depends on the object, and `operationNotice` makes a new one each time, so even a repeated
  // message starts the time anew. A working notice without news begins to leave after 12,000 ms
  // and is gone at 12,280.
  useEffect(() => {
    const leave = setTimeout(() => setLeft(notice), stay);
    const remove = setTimeout(dismissOperationNotice, stay + 280);
    // `dismissOperationNotice` clears whatever is current, so a timer left over from an older
    // notice would take away its successor.
    return () => {
      clearTimeout(leave);
      clearTimeout(remove);
    };
  }, [notice]);
  return (
    <div
      class="operation-place pointer-events-none absolute inset-x-0 flex justify-center"
      style={{ zIndex: LEVEL.operationNotice }}
    >
      <div
        id="cvt-operation-notice"
        role="status"
        class={`operation-notice flex w-[90%] max-w-[390px] items-center gap-3 rounded-card border border-white/10 bg-riser p-3 shadow-[0_16px_40px_-12px_#000] ${left === notice ? 'operation-notice-leaves' : ''}`}
      >
        <span class="grid size-10 shrink-0 place-items-center rounded-[12px] bg-white/5 text-[17px]">
          <Icon name={icon} class={look} />
        </span>
        <div class="min-w-0 flex-1">
          <p class="truncate text-body font-bold text-ink">{notice.title}</p>
          {/* Progress messages change often and may be cut off, but the result is shown in full. */}
          <p class={`text-[13px] leading-snug text-ink-2 ${notice.status === 'working' ? 'truncate' : ''}`}>
            {notice.message}
          </p>
        </div>
      </div>
    </div>
  );
}
