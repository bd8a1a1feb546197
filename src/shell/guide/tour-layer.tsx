/*
 * Draws the running tour over the game: a card with the text of the step and, if its target can be
 * seen, a ring around that. The tour state decides which step is shown, and the buttons call back
 * into it. A step measures its target once the card exists, then places ring and card from those
 * numbers.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { CloseButton } from '../../ui/close-button';
import { useLive } from '../../ui/use-live';
import { LEVEL } from '../overlays/levels';
import { useDialog } from '../overlays/use-dialog';
import { currentView } from '../router/path';
import { cardTop } from './card-place';
import css from './guide.module.css';
import { cvtTour, cvtTourEnd, cvtTourStep, isRepainting } from './tour';
import { cvtTourSteps } from './tour-steps.data';

/**
 * The key gives each step a fresh `Step` with no old position. The repaint layer stands outside
 * it, because it has to appear after the tour has become null.
 */
export function TourLayer() {
  const tour = useLive(cvtTour);
  return (
    <>
      {tour?.hasCard && <Step key={tour.step} index={tour.step} />}
      {useLive(isRepainting) && <div class={css.repaint} />}
    </>
  );
}

/**
 * Pixels between the target and the ring on each side, so 100 by 40 becomes 116 by 56 unless an
 * edge cuts it.
 */
const RING = 8;
/** Keeps the ring on the screen, even around elements as wide as the phone. */
const EDGE = 4;

/**
 * Positions count from the corner of the tour layer, not of the window.
 */
interface Spot {
  ring: { left: string; top: string; width: string; height: string };
  cardTop: string;
}

function Step({ index }: { index: number }) {
  // `show` in the tour sets just steps that exist, which is what the `!` relies on.
  const { title, body, highlight, pos, isLast } = cvtTourSteps[index]!;
  const layer = useRef<HTMLDivElement>(null);
  const card = useDialog<HTMLDivElement>(true, LEVEL.tour, true);
  // The player can use the game during the tour, so the target may be gone.
  const view = useLive(currentView);
  // Null means there is nothing to point at: the card is centred, and a tap beside it goes on.
  const [spot, setSpot] = useState<Spot | null>(null);

  // A layout effect runs before the browser paints, so the centred card doesn't flash up first.
  useLayoutEffect(() => {
    const target = highlight ? document.getElementById(highlight) : null;
    if (!target?.checkVisibility() || !layer.current || !card.current) {
      setSpot(null);
      return;
    }
    const page = target.closest('.custom-scroll');
    // Kept so that the cleanup can undo the scrolling below.
    const before = page?.scrollTop ?? 0;
    // In the middle, because the card then fits even with large text.
    target.scrollIntoView({ block: 'center' });
    // Measure after scrolling, since that moves the target.
    const phone = layer.current.getBoundingClientRect();
    const { left, top, width, height } = target.getBoundingClientRect();
    const from = Math.max(EDGE, left - phone.left - RING);
    // With a layer 390 wide and a target just as wide, the ring runs from 4 to 386.
    const to = Math.min(phone.width - EDGE, left - phone.left + width + RING);
    const ring = {
      left: `${from}px`,
      top: `${top - phone.top - RING}px`,
      width: `${to - from}px`,
      height: `${height + 2 * RING}px`,
    };
    // `center` counts as `top` here.
    const prefers = pos === 'bottom' ? 'bottom' : 'top';
    const span = { top: top - phone.top, height };
    setSpot({ ring, cardTop: `${cardTop(span, card.current.offsetHeight, phone.height, prefers)}px` });
    return () => page?.scrollTo(0, before);
  }, [view]);

  return (
    <div ref={layer} id="cvt-tour-wrap" class={css.tour} style={{ zIndex: LEVEL.tour }}>
      {spot ? (
        <div id="cvt-tour-spotlight" class={css.ring} style={spot.ring} />
      ) : (
        <button
          type="button"
          aria-label="Go on"
          tabIndex={-1}
          class={css.dim}
          onClick={() => cvtTourStep(1)}
        />
      )}
      <div
        // When the ring comes, it must not be made out of this element, which has the focus.
        key="card"
        ref={card}
        id="cvt-tour-card"
        role="dialog"
        aria-label={title}
        tabIndex={-1}
        class={`${css.card} ${spot ? 'inset-x-3' : 'inset-x-4 my-auto h-fit'}`}
        style={spot ? { top: spot.cardTop } : { top: '0', bottom: '0' }}
      >
        <div class="flex items-center gap-1">
          {cvtTourSteps.map((step, place) => (
            <i
              key={step.title}
              class={`h-1.5 rounded-full ${place === index ? 'w-[18px] bg-violet' : 'w-1.5 bg-track'}`}
            />
          ))}
          <span class="small ml-auto">
            {index + 1} / {cvtTourSteps.length}
          </span>
          <CloseButton label="End the tour" onClick={cvtTourEnd} />
        </div>
        <h2 class="title mt-1">{title}</h2>
        <p class="mt-1.5 text-ink-2">{body}</p>
        <div class="mt-3.5 grid grid-cols-2 gap-2">
          {index > 0 ? (
            <button type="button" class={css.step} onClick={() => cvtTourStep(-1)}>
              Prev
            </button>
          ) : (
            <span />
          )}
          <button
            type="button"
            class={`${css.step} ${css.next}`}
            onClick={() => (isLast ? cvtTourEnd() : cvtTourStep(1))}
          >
            {isLast ? 'Finish' : 'Next'}
          </button>
        </div>
      </div>
    </div>
  );
}
