import { awardSeasonYear } from '../../core/award-year';
import { state } from '../../core/state';
import { AWARD_SHOWS, type AwardShow } from './award-shows.data';
import { decideAmongOthers } from './night/stay-away';
import { phaseOf } from './phase';
import { asNominee, generateNominations, hasWinners, seasonOf } from './season-lists';
import { way } from './way';

/** Opens the page of a show. Steps of the season that should have happened by now are done first. */
export function openAwardShow(showId: string): void {
  const show = AWARD_SHOWS.find(({ id }) => id === showId);
  if (!show) return;
  settleSeason(show);
  way.visit('show', { showId });
}

/** Brings a season up to date, for example if the career began in the middle of it. */
export function settleSeason(show: AwardShow): void {
  const year = awardSeasonYear();
  const phase = phaseOf(show);
  if (phase === 'idle' || phase === 'open') return;
  generateNominations(show, year);
  keepPlayersWins(show, year);
  if (phase === 'concluded' && !hasWinners(show, year)) decideAmongOthers(show, year);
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
    const player = listed ?? asNominee(win);
    if (!listed) season[category.id] = [player, ...nominees].slice(0, 6);
    for (const nominee of season[category.id]!) nominee.winner = nominee === player;
  }
}
