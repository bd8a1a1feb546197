import { useLive } from '../ui/use-live';
import { LEVEL } from './overlays/levels';
import { modal } from './overlays/modal';
import { question } from './overlays/question';
import { sheet } from './overlays/sheet';
import { useKeyOf } from './overlays/use-lingering';
import { path } from './router/path';

/**
 * After something opens or closes, blocks taps for a moment, so that the second half of a double tap can't press
 * anything new.
 */
export function TapRest() {
  const place = useLive(path).at(-1)?.key;
  const card = useLive(modal);
  const asked = useLive(question);
  const raised = useLive(sheet);
  const front = (asked?.card && asked) ?? card ?? asked ?? raised;
  const turn = useKeyOf(front);
  const asks = (asked && front === asked) || card?.asks;
  return (
    <>
      {place && <i key={`at ${place}`} class="tap-shield below-top z-15" />}
      {turn > 0 && (
        <i
          key={turn}
          // Where something is decided or chosen, a finger that was tapping there before has to rest.
          class={`tap-shield ${asks ? 'until-read' : ''} ${asks || (raised && !card) ? 'until-calm' : ''}`}
          style={{ zIndex: LEVEL.questionOfModal + 1 }}
        />
      )}
    </>
  );
}
