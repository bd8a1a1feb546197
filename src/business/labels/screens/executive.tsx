import { SCOUT_MOODS, scoutFace, scoutOffice, scoutPicture } from '../../../data/scouts';
import { stockFace } from '../../../world/artists/faces';
import css from './executive.module.css';

interface ExecutiveProps {
  name: string;
  /** The index of the mood in `SCOUT_MOODS`. */
  posture: number;
}

/** A representative of a label, with a face for their mood. If the mood `changes`, all faces are loaded in advance. */
export function Person({ name, posture, changes }: ExecutiveProps & { changes?: boolean }) {
  const picture = scoutPicture(name);
  return (
    <span class={css.person} data-posture={posture}>
      <img src={picture ?? stockFace(name)} alt="" draggable={false} />
      {picture &&
        SCOUT_MOODS.map(
          (mood, place) =>
            (changes || place === posture) && (
              <img
                key={mood}
                src={scoutFace(mood)}
                alt=""
                draggable={false}
                class={place === posture ? '' : css.other}
              />
            ),
        )}
    </span>
  );
}

/** The office behind the person. */
export const officeOf = (name: string): string => `url("${scoutOffice(name)}")`;

/** The person as a picture, for cards with a text. */
export const Executive = ({ name, posture }: ExecutiveProps) => (
  <span class={css.framed} style={{ backgroundImage: officeOf(name) }}>
    <Person name={name} posture={posture} />
  </span>
);
