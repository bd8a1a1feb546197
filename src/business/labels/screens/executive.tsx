import { scoutOffice, scoutPicture } from '../../../data/scouts';
import { FramedSitter } from '../../../ui/sitter';
import { stockFace } from '../../../world/artists/faces';

interface ExecutiveProps {
  name: string;
  /** The place of the mood in `MOODS`. */
  posture: number;
}

/** A picture of the person who speaks for a label. */
export function Executive({ name, posture }: ExecutiveProps) {
  const picture = scoutPicture(name);
  return (
    <FramedSitter
      picture={picture ?? stockFace(name)}
      hasFace={!picture}
      posture={posture}
      room={scoutOffice(name)}
    />
  );
}
