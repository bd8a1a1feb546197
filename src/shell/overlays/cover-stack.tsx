/*
 * Draws the covers in `covers`, each as a full-screen dialog of its own. Closing takes two steps:
 * `closeCover` only marks a cover as leaving, which starts its animation here, and a timer then
 * calls `removeCover`. A fault while drawing is caught inside the cover it happens in.
 */
import { useEffect } from 'preact/hooks';
import { useLive } from '../../ui/use-live';
import { ScreenFault } from '../screen-fault';
import { ShowContents } from './contents';
import { type Cover, covers, levelOf, removeCover } from './covers';
import { LEVEL } from './levels';
import './overlays.css';
import { useDialog } from './use-dialog';
import { useKeyOf } from './use-lingering';

export function Covers() {
  const open = useLive(covers);
  // Covers that are leaving don't count, so the tap shield is there as soon as the last one starts
  // to go, not 200 ms later.
  const isCovered = open.some(({ isLeaving }) => !isLeaving);
  const turn = useKeyOf(isCovered);
  return (
    <>
      {open.map((cover) => (
        <FullScreen key={cover.id} cover={cover} />
      ))}
      {/* People often tap once too often to dismiss an introduction. This tells since when it is gone. */}
      {!isCovered && turn > 0 && <i class="tap-shield" style={{ zIndex: LEVEL.cover }} />}
    </>
  );
}

function FullScreen({ cover }: { cover: Cover }) {
  const { id, label, isScene, isLeaving } = cover;
  const level = levelOf(cover);
  const screen = useDialog<HTMLElement>(!isLeaving, level);
  // If a cover with the same id is shown again within the 200 ms, `isLeaving` is unset and the
  // cleanup stops the timer, so the new cover stays.
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => removeCover(cover), 200);
    return () => clearTimeout(timer);
  }, [isLeaving]);
  return (
    <section
      ref={screen}
      id={id}
      role="dialog"
      aria-modal="true"
      aria-label={label}
      tabIndex={-1}
      class={`${isScene ? 'scene' : 'cover'} absolute inset-0 overflow-y-auto bg-night outline-none ${isLeaving ? 'cover-leaves' : ''}`}
      style={{ zIndex: level }}
      inert={isLeaving}
    >
      <ScreenFault name={id}>
        <ShowContents of={cover} />
      </ScreenFault>
    </section>
  );
}
