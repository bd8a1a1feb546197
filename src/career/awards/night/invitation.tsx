import { awardSeasonYear } from '../../../core/award-year';
import { careerMemory } from '../../../core/this-career';
import { closeModal } from '../../../shell/overlays/modal';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import { AWARD_SHOWS, type AwardShow } from '../award-shows.data';
import { SHOWS_OF_THE_YEAR } from '../calendar';
import { hasWorkOf } from '../contender';
import { isEntered } from '../entries';
import { isNightAhead, nominationAt, startImmersiveCeremony } from './ceremony';
import { printInvitation } from './press';
import { NightScene, showNight } from './show-night';

/** The show whose invitation was shown last, so that it isn't shown twice. */
const invitedTo = careerMemory(() => '');

/** Invites the player to this week's ceremony. */
export function triggerAwardCeremonyEvent(show: AwardShow): void {
  const key = `${show.id}_${awardSeasonYear()}`;
  if (!isNightAhead(show) || invitedTo.value === key) return;
  invitedTo.set(key);
  printInvitation(show, awardSeasonYear());
  // Without an entry, the player is only told about the first show of the year, and only if there was something to
  // enter. The others are in the news.
  const isAsked = show === SHOWS_OF_THE_YEAR[0] && hasWorkOf(awardSeasonYear());
  if (!nominationAt(show) && !isEntered(show) && !isAsked) return;
  void NightScene.fetch().catch(() => {});
  tellForSure('awardInvitation', { showId: show.id });
}

/** Starts the ceremony from the invitation or from the Awards app. */
export function attendCeremony(showId: string): void {
  const show = AWARD_SHOWS.find(({ id }) => id === showId);
  if (!show || !startImmersiveCeremony(show)) return;
  closeModal();
  showNight();
}
