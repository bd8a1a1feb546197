import { state } from '../../../core/state';
import { Seal } from '../../../ui/seal';

/** The verification badge. Draws nothing until the player has bought it. */
export const Badge = ({ size }: { size?: number }) =>
  state.ytVerified === true ? <Seal name="Verified channel" colour="#8f8f94" size={size} /> : null;
