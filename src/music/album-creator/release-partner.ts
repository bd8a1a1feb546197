import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { ownLabelName } from '../catalog/release-label';
import { DISTRIBUTORS } from './distributors';

interface ReleasePartner
  extends Required<
    Pick<
      Project,
      | 'distributor'
      | 'distributorName'
      | 'distributorInfluence'
      | 'distributorBoost'
      | 'labelName'
      | 'labelId'
    >
  > {
  /** In dollars, paid when the album is created. */
  fee: number;
}

/**
 * The company that distributes the next album: the player's label, or the distributor with this id. These fields are
 * stored in the album.
 */
export function releasePartner(distributorId: string): ReleasePartner {
  const own = ownLabelName();
  const ofLabel = { distributorInfluence: 0, fee: 0 };
  if (state.label.signed) {
    const name = state.label.name || 'Independent';
    const labelId = name === own ? 'own' : 'signed';
    return {
      ...ofLabel,
      distributor: 'label',
      distributorName: name,
      distributorBoost: 0.14,
      labelName: name,
      labelId,
    };
  }
  if (own) {
    return {
      ...ofLabel,
      distributor: 'own-label',
      distributorName: own,
      distributorBoost: 0.12,
      labelName: own,
      labelId: 'own',
    };
  }
  const chosen = DISTRIBUTORS.find(({ id }) => id === distributorId);
  const { id, name } = chosen ?? DISTRIBUTORS[0];
  const { influence, fee } = chosen ?? { influence: 0, fee: 0 };
  return {
    distributor: id,
    distributorName: name,
    distributorInfluence: influence,
    distributorBoost: Math.min(180, influence * 18) / 1_000,
    labelName: null,
    labelId: null,
    fee,
  };
}
