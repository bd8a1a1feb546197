/*
 * Lets the player read for roles and train their acting. A reading settles an offer once: the
 * result is stored on the offer, added to the history and returned. Training raises the skill and
 * the experience in the shared state.
 */
import { checkPrice, type Price, pay } from '../../common/price';
import { addNewest } from '../../core/add-newest';
import { uniform, whole } from '../../core/chance';
import { sameId } from '../../core/ids';
import { orZero, within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { refuseIfBusy } from './calendar';
import { offerChance, offerWith } from './offers';
import type { CastingOffer } from './record';

export const AUDITION: Price = {
  energy: 10,
  activity: 'cinema',
  tooTired: ['Not enough energy', 'Auditions need 10 energy.'],
};

const MOST_SONGS = 80;

/** Songs that a studio listens to. The player's own films can use any. */
export const songsToOffer = (): Song[] => releasedSongs().slice(0, MOST_SONGS);

/** Reads for a role, and returns how it went. Null if there is no such role, or if the player has read for it. */
export function performAudition(offerId: string, songId: Song['id'] | null = null): CastingOffer['result'] {
  const offer = offerWith(offerId);
  if (!offer || offer.auditioned) return null;
  checkPrice(AUDITION);
  // This throws on a conflict, so it must run before the payment and before the offer is marked as
  // auditioned.
  refuseIfBusy(offer);
  pay(AUDITION);
  // A song outside the list that the studio listens to is dropped without an error, and the
  // reading goes on without music.
  const hasSong = songsToOffer().some(({ id }) => sameId(id, songId));
  offer.soundtrackSongId = hasSong ? songId : null;
  offer.auditioned = true;
  // The chance is worked out from the offer itself, so the song is stored on it first.
  offer.result = uniform(0, 100) <= offerChance(offer) ? 'offer' : 'rejected';
  const { id, title, result } = offer;
  addNewest('cinemaCareer.auditionHistory', { id, title, result, week: state.week });
  if (result === 'rejected' && state.agent) {
    // A rejection costs the agent 2 points of patience, but never below zero: 1 becomes 0.
    state.agent.patience = Math.max(0, orZero(state.agent.patience) - 2);
  }
  updateUI();
  return result;
}

export const COACHING: Price = {
  energy: 20,
  activity: 'cinema',
  tooTired: ['Not enough energy', 'Training needs 20 energy.'],
};

export function trainActing(): void {
  pay(COACHING);
  const gain = whole(1, 3);
  state.actingSkill = within(1, state.actingSkill + gain, 100);
  // Experience counts the full gain even where the skill is capped. A gain of 3 at skill 99 gives
  // skill 100 and 30 experience.
  state.cinemaCareer.actingXP += gain * 10;
  showToast('Acting session complete', `Acting Skill +${gain}.`, 'success');
  updateUI();
}
