import { Avatar } from '../../ui/avatar';
import { facesAtWork } from '../../world/artists/faces';
import { type ManagerProfile, ROSTER } from './roster';

const faces = facesAtWork(ROSTER.map(({ name }) => name));

export const ManagerFace = ({ of: { name }, size }: { of: ManagerProfile; size: number }) => (
  <Avatar name={name} picture={faces.get(name)} size={size} />
);
