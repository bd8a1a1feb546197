import { confirmSheet } from '../overlays/question';
import { goBack } from './path';

/** Back in the middle of an interview or a concert asks first: `lost` says what it costs to leave now. */
export function askToWalkOut(lost: string, leave: () => void): true {
  const walkOut = () => {
    leave();
    goBack();
  };
  confirmSheet(lost, walkOut, { title: 'Walk out?', yesLabel: 'Walk out', noLabel: 'Stay' });
  return true;
}
