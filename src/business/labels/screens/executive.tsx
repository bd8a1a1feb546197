import { scoutOffice, scoutPicture } from '../../../data/scouts';
import { FramedSitter, type SitterProps } from '../../../ui/sitter';
import { stockFace } from '../../../world/artists/faces';

interface ExecutiveProps {
  name: string;
  /** The place of the mood in `MOODS`. */
  posture: number;
}

/** The person who speaks for a label. */
export function executive({ name, posture }: ExecutiveProps): SitterProps {
  const picture = scoutPicture(name);
  return { picture: picture ?? stockFace(name), hasFace: !picture, posture };
}

/** The person as a picture, for cards with a text. */
export const Executive = (props: ExecutiveProps) => (
  <FramedSitter {...executive(props)} room={scoutOffice(props.name)} />
);
