import { careerMemory } from '../../../core/this-career';
import { closeModal } from '../../../shell/overlays/modal';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import { AWARD_SHOWS, type AwardShow } from '../award-shows.data';
import { yearOfNight } from '../record';
import { isNightAhead, nominationAt, startImmersiveCeremony } from './ceremony';
import { postAwardResults, printInvitation } from './press';
import { showNight } from './show-night';

/** The show whose invitation was shown last, so that it isn't shown twice. */
const invitedTo = careerMemory(() => '');

/** Invites the player to this week's ceremony, or tells them that they aren't nominated. */
export function triggerAwardCeremonyEvent(show: AwardShow): void {
  const key = `${show.id}_${yearOfNight(show)}`;
  if (!isNightAhead(show) || invitedTo.value === key) return;
  invitedTo.set(key);
  printInvitation(show);
  if (!nominationAt(show)) postAwardResults(show);
  tellForSure('awardInvitation', { showId: show.id });
}

/** Starts the ceremony from the invitation or from the Awards app. */
export function attendCeremony(showId: string): void {
  const show = AWARD_SHOWS.find(({ id }) => id === showId);
  if (!show || !startImmersiveCeremony(show)) return;
  closeModal();
  showNight();
}
