import { awardSeasonYear } from '../../core/award-year';
import { getPlayerPlatformName } from '../../core/player-profile';
import { state } from '../../core/state';
import { AWARD_SHOWS, type AwardShow } from './award-shows.data';
import { phaseOf } from './phase';
import { asNominee, generateNominations, seasonOf } from './season-lists';
import { way } from './way';

/** Opens the page of a show. Its nominees are chosen when the player first looks at them. */
export function openAwardShow(showId: string): void {
  const show = AWARD_SHOWS.find(({ id }) => id === showId);
  if (!show) return;
  settleSeason(show);
  way.visit('show', { showId });
}

export function settleSeason(show: AwardShow): void {
  const year = awardSeasonYear();
  const phase = phaseOf(show);
  if (phase === 'idle' || phase === 'open') return;
  generateNominations(show, year);
  keepPlayersWins(show, year);
}

/** Marks the player as the winner in the lists for all awards that they have won. */
function keepPlayersWins(show: AwardShow, year: number): void {
  const season = seasonOf(show, year);
  for (const win of state.myAwards) {
    if (win.id !== show.id || Number(win.year) !== year) continue;
    const category = show.categories.find(({ name }) => name === win.category);
    const nominees = category && season[category.id];
    if (!nominees) continue;
    const listed = nominees.find(({ isPlayer }) => isPlayer);
    const player = listed ?? { ...asNominee(win), name: getPlayerPlatformName() };
    player.title ||= win.title;
    if (!listed) season[category.id] = [player, ...nominees].slice(0, 6);
    for (const nominee of season[category.id]!) nominee.winner = nominee === player;
  }
}
