/*
 * Lays one shield over the current view and a second above the overlays. Each has a key taken from
 * what is open, so a change there makes Preact mount a fresh element.
 */
import { useLive } from '../ui/use-live';
import { LEVEL } from './overlays/levels';
import { modal } from './overlays/modal';
import { question } from './overlays/question';
import { sheet } from './overlays/sheet';
import { useKeyOf } from './overlays/use-lingering';
import { path } from './router/path';

/** Whatever opens or closes is new to the player. */
export function TapRest() {
  const place = useLive(path).at(-1)?.key;
  const card = useLive(modal);
  const asked = useLive(question);
  const raised = useLive(sheet);
  // A question with a card goes before the modal, one without goes after it, and the sheet comes
  // last.
  const turn = useKeyOf((asked?.card && asked) ?? card ?? asked ?? raised);
  return (
    <>
      {place && <i key={`at ${place}`} class="tap-shield below-top z-15" />}
      {turn > 0 && <i key={turn} class="tap-shield" style={{ zIndex: LEVEL.questionOfModal + 1 }} />}
    </>
  );
}
