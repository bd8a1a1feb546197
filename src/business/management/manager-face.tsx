/*
 * Draws a manager's picture, alone or together with their initials. The pictures for the whole
 * roster are prepared once, when the module loads, and `ManagerMark` wraps `ManagerFace`, so both
 * use the same ones.
 */
import { Avatar } from '../../ui/avatar';
import { initials } from '../../ui/initials';
import { WithInitials } from '../../ui/with-initials';
import { facesAtWork } from '../../world/artists/faces';
import { type ManagerProfile, ROSTER } from './roster';

/**
 * Looked up by name, not by id.
 */
const faces = facesAtWork(ROSTER.map(({ name }) => name));

/** The picture with the initials. */
export const ManagerMark = ({ of, size }: { of: ManagerProfile; size: number }) => (
  <WithInitials initials={initials(of.name)} size={size}>
    <ManagerFace of={of} size={size} />
  </WithInitials>
);

export const ManagerFace = ({ of: { name }, size }: { of: ManagerProfile; size: number }) => (
  <Avatar name={name} picture={faces.get(name)} size={size} />
);
