import { Avatar } from '../../ui/avatar';
import { facesAtWork } from '../../world/artists/faces';
import { type ManagerProfile, ROSTER } from './roster';

const faces = facesAtWork(ROSTER.map(({ name }) => name));

/** The initials, with the picture beside them. */
export const ManagerMark = ({ of, size }: { of: ManagerProfile; size: number }) => (
  <span class="flex shrink-0">
    <Avatar name={of.name} size={size} />
    <span class="-ml-1.5 rounded-full border-2 border-stage">
      <ManagerFace of={of} size={size - 4} />
    </span>
  </span>
);

export const ManagerFace = ({ of: { name }, size }: { of: ManagerProfile; size: number }) => (
  <Avatar name={name} picture={faces.get(name)} size={size} />
);
