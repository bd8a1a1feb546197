import { Avatar } from '../../../ui/avatar';
import type { BillRow } from '../bill';
import css from './face.module.css';

interface FaceProps {
  act: BillRow;
  size?: number;
  /** Draws a ring around the player's picture. */
  marksPlayer?: boolean;
}

/** An act of the bill. Without a picture, its first letter stands on the festival's colour. */
export const Face = ({ act: { name, pic, isPlayer }, size, marksPlayer }: FaceProps) => (
  <Avatar
    name={name.trim().split(/\s/, 1)[0]!}
    picture={pic}
    size={size}
    ring={marksPlayer && isPlayer}
    class={css.face}
  />
);
