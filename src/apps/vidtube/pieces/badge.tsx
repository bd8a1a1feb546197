import { state } from '../../../core/state';
import { Seal } from '../../../ui/seal';

/** Behind the channel's name, once it is bought. */
export const Badge = ({ size }: { size?: number }) =>
  state.ytVerified === true ? <Seal name="Verified channel" colour="#8f8f94" size={size} /> : null;
