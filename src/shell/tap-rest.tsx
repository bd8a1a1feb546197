import { useEffect } from 'preact/hooks';
import { useLive } from '../ui/use-live';
import { restTaps } from './guards/restless-taps';
import { modal } from './overlays/modal';
import { question } from './overlays/question';
import { sheet } from './overlays/sheet';

/** Cards can open by themselves, while the player is about to press what lies below. */
export function TapRest() {
  const card = useLive(modal);
  const asked = useLive(question);
  const raised = useLive(sheet);
  const front = (asked?.card && asked) ?? card ?? asked ?? raised;
  useEffect(() => {
    if (front) restTaps('.overlay', front === card && card?.asks);
  }, [front]);
  return null;
}
