import { type Price, pay, receive } from '../../common/price';
import { formatCompact, formatMoney } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import type { Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { buildFullCollabPool, type CollabCandidate } from '../../world/artists/collab-pool';
import { MOST_GUESTS } from '../catalog/guest-lists';
import { changeDraft, draft } from './draft';

/** An artist, with the fee for a whole album. */
export type JointCandidate = Pick<CollabCandidate, 'name' | 'price' | 'requiredBuzz' | 'pic'>;

const FULL = sentence`Max ${MOST_GUESTS} joint artists for a project.`;

/** Artists whom the player can ask. Some name a new fee every time, so keep this list until the tap. */
export const jointCandidates = (): JointCandidate[] =>
  buildFullCollabPool().map(({ name, price, requiredBuzz, pic }) => ({
    name,
    price: Math.floor(price * 2),
    requiredBuzz,
    pic,
  }));

/** Whether another artist can be added. If not, the player sees the reason. */
export function hasRoomForCollab(): boolean {
  if (!draft.value) return false;
  if (draft.value.collabs.length < MOST_GUESTS) return true;
  showToast('Limit', FULL, 'info');
  return false;
}

export const jointFee = ({ price }: Pick<JointCandidate, 'price'>): Price => ({
  cash: price,
  bookedAs: 'Album Guest',
  tooPoor: ['Broke', `Need $${formatCompact(price)}`],
});

/** The fee is paid at once. If the player removes the artist again, it is paid back. */
export function addCollabToProject(artist: JointCandidate): void {
  if (!draft.value) return;
  const { name, price, requiredBuzz } = artist;
  const { collabs } = draft.value;
  if (collabs.length >= MOST_GUESTS) throw new Refusal('Limit', FULL);
  if (collabs.some((joined) => joined.name === name)) {
    throw new Refusal('Already Added', sentence`${name} is already on this project.`);
  }
  if (state.buzz < requiredBuzz) throw new Refusal('Declined', 'Your Buzz is too low for this artist.');
  pay({ ...jointFee(artist), of: artist.name });
  changeDraft({ collabs: [...collabs, { name, price }] });
  updateUI();
}

export function removeProjectCollab(name: string): void {
  const leaving = draft.value?.collabs.find((artist) => artist.name === name);
  if (!leaving) return;
  receive({ cash: leaving.price, bookedAs: 'Album Guest', of: name });
  changeDraft({ collabs: draft.value!.collabs.filter((artist) => artist !== leaving) });
  updateUI();
}

/** What was paid to joint artists, as text for a question. Null if there are none. */
export const paidForCollabs = (): string | null => {
  const paid = (draft.value?.collabs ?? []).reduce((sum, { price }) => sum + price, 0);
  return paid > 0 ? formatMoney(paid) : null;
};

type Sharing = Pick<Project, 'jointArtists' | 'participatingArtists'>;

/** The artists of a shared album, starting with the player. Nothing if it is the player's alone. */
export function sharedWith(collabs: readonly { name: string }[]): Sharing {
  const jointArtists = collabs.map(({ name }) => name);
  return { jointArtists, participatingArtists: jointArtists.length > 0 ? [state.name, ...jointArtists] : [] };
}

/** On older albums, the joint artists were paid but not credited. This credits them. */
export function creditJointArtists(): void {
  for (const album of state.projects) {
    const { jointArtists = [], participatingArtists } = album;
    if (participatingArtists.length > 0 || jointArtists.length === 0) continue;
    album.participatingArtists = [state.name, ...jointArtists];
  }
}
