import { LABELS } from '../../../data/labels.data';
import { stockFace } from '../../../world/artists/faces';
import css from './executive.module.css';

/** From most eager to leaving. There is a picture for each mood. */
const FACES = ['eager', 'interested', 'hesitant', 'offended', 'leaving'];

interface ExecutiveProps {
  name: string;
  /** The index of the mood in this list. */
  posture: number;
}

/** A representative of a label, with a face for their mood. If the mood `changes`, all faces are loaded in advance. */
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

/** The office behind the person. Bigger labels have higher floors. */
export const officeOf = (name: string): string =>
  `url("assets/executives/office/${LABELS.find(({ execName }) => execName === name)?.tier ?? 2}.webp")`;

/** The person as a picture, for cards with a text. */
export const Executive = ({ name, posture }: ExecutiveProps) => (
  <span class={css.framed} style={{ backgroundImage: officeOf(name) }}>
    <Person name={name} posture={posture} />
  </span>
);
