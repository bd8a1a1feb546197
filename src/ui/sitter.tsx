import { MOODS, moodFace } from '../data/moods';
import { Icon } from './icon';
import css from './sitter.module.css';

export interface SitterProps {
  picture: string;
  /** The picture has a face of its own, which doesn't change. */
  hasFace?: boolean;
  /** The place of the mood in `MOODS`. */
  posture: number;
  /** The mood can change while the player looks, so all faces are loaded in advance. */
  changes?: boolean;
}

/** Somebody who sits across the table. Their face and posture show their mood. */
export const Sitter = ({ picture, hasFace, posture, changes }: SitterProps) => (
  <span class={css.person} data-posture={posture}>
    <img src={picture} alt="" draggable={false} />
    {!hasFace &&
      MOODS.map(
        (mood, place) =>
          (changes || place === posture) && (
            <img
              key={mood}
              src={moodFace(mood)}
              alt=""
              draggable={false}
              class={place === posture ? '' : css.other}
            />
          ),
      )}
  </span>
);

/** The same person as a picture, for cards with a text. `room` is the picture behind them. */
export const FramedSitter = ({ room, ...person }: SitterProps & { room: string }) => (
  <span class={css.framed} style={{ backgroundImage: `url("${room}")` }}>
    <Sitter {...person} />
  </span>
);

/** On the corner of a framed person: what has come of the talk. `look` is its colour, as a class. */
export const CornerSign = ({ icon, look }: { icon: string; look: string }) => (
  <span class={`${css.corner} ${look}`}>
    <Icon name={icon} />
  </span>
);

interface RepresentativeProps extends SitterProps {
  room: string;
  /** The icon of those for whom they speak. */
  sign: string;
  /** The colour of the icon, as a class. */
  look?: string;
}

/** The same person at the size of a list, with the sign of those for whom they speak. */
export const Representative = ({ room, sign, look = '', ...person }: RepresentativeProps) => (
  <span class={css.small} style={{ backgroundImage: `url("${room}")` }}>
    <Sitter {...person} />
    <span class={css.sign}>
      <Icon name={sign} class={look} />
    </span>
  </span>
);
