import { LABELS } from '../../../data/labels.data';
import { stockFace } from '../../../world/artists/faces';
import css from './executive.module.css';

/** From the edge of the chair to the door: a face for each mood. */
const FACES = ['eager', 'interested', 'hesitant', 'offended', 'leaving'];

interface ExecutiveProps {
  name: string;
  /** The place of their mood among all. */
  posture: number;
}

/** Somebody from a label. How they look follows from their mood; where that `changes`, all their faces are at hand. */
export function Person({ name, posture, changes }: ExecutiveProps & { changes?: boolean }) {
  const number = LABELS.findIndex(({ execName }) => execName === name) + 1;
  return (
    <span class={css.person} data-posture={posture}>
      {number === 0 ? (
        <img src={stockFace(name)} alt="" draggable={false} />
      ) : (
        <>
          <img src={`assets/executives/executive(${number}).webp`} alt="" draggable={false} />
          {FACES.map(
            (face, place) =>
              (changes || place === posture) && (
                <img
                  key={face}
                  src={`assets/executives/${face}.svg`}
                  alt=""
                  draggable={false}
                  class={place === posture ? '' : css.other}
                />
              ),
          )}
        </>
      )}
    </span>
  );
}

/** Behind them. The greater the label, the higher its floor. */
export const officeOf = (name: string): string =>
  `url("assets/executives/office/${LABELS.find(({ execName }) => execName === name)?.tier ?? 2}.webp")`;

/** As a picture, where they have something to say. */
export const Executive = ({ name, posture }: ExecutiveProps) => (
  <span class={css.framed} style={{ backgroundImage: officeOf(name) }}>
    <Person name={name} posture={posture} />
  </span>
);
