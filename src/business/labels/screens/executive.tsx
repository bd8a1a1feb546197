import { stockFace } from '../../../world/artists/faces';
import css from './table.module.css';

/** Who sits across the table. How they sit follows from the colour and the posture of their mood. */
export const Executive = ({ name, posture }: { name: string; posture: number }) => (
  <span class={css.executive} data-posture={posture}>
    <img src={stockFace(name)} alt="" draggable={false} />
  </span>
);
