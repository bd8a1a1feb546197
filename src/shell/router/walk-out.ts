import { confirmSheet } from '../overlays/question';
import { goBack } from './path';

/** Asks before the player leaves an interview. `lost` says what leaving costs. */
export function askToWalkOut(lost: string, leave: () => void): true {
  const walkOut = () => {
    leave();
    goBack();
  };
  confirmSheet(lost, walkOut, { title: 'Walk out?', yesLabel: 'Walk out', noLabel: 'Stay' });
  return true;
}
