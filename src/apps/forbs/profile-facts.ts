/*
 * Works out the figures and sentences of the player's profile from the current state. Nothing is
 * stored, so each call counts songs and projects again and follows the career as it goes on. The
 * place on the rich list has to be passed in: the rich list itself imports totalStreams from here,
 * and fetching the place here would close a circle of imports.
 */
import { withArticle } from '../../core/format';
import { orZero } from '../../core/numbers';
import { wasInTop } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { inMillions, onProfile } from './amounts';

const TOP_TEN = 10;

/**
 * A song counts once, however long it stayed in the top 10.
 */
const topTenHits = (): number => state.songs.filter((song) => wasInTop(TOP_TEN, song)).length;

export const releasedProjects = (): number => state.projects.filter(isReleased).length;

export const totalStreams = (): number => state.songs.reduce((sum, { streams }) => sum + orZero(streams), 0);

/** An estimate from the cash. The share is in percent of the fortune. */
export function weeklyChange(): { amount: number; share: string } {
  // With 2,000,000 in cash and a net worth of 5,000,000 the amount is 10,000 and the share "0.20".
  // Negative cash gives a negative amount, which LastWeek shows as no change.
  const amount = orZero(state.cash) * 0.005;
  const worth = orZero(state.netWorth);
  return { amount, share: worth > 0 ? ((100 * amount) / worth).toFixed(2) : '0.00' };
}

/** Four notes, as an editor would write them. */
export function editorsNotes(place: number): string[] {
  const { name, genre, startingAge = 18 } = state;
  const hits = topTenHits();
  const projects = releasedProjects();
  // The profile uses the notes as list keys, so no two may read the same.
  return [
    sentence`${name} is ${withArticle(genre || 'Pop')} artist who began their career at age ${startingAge}.`,
    hits === 0
      ? sentence`They are building their catalog and rising fast in the ${genre || 'music'} scene.`
      : hits === 1
        ? 'They have 1 top-10 hit, cementing their place among the industry elite.'
        : sentence`They have ${hits} top-10 hits, cementing their place among the industry elite.`,
    projects === 0
      ? 'Still developing their discography with high ambitions for chart success.'
      : projects === 1
        ? sentence`1 studio project has been released, accumulating over ${inMillions(totalStreams())} streams.`
        : sentence`${projects} studio projects have been released, accumulating over ${inMillions(totalStreams())} streams.`,
    sentence`With a net worth of ${onProfile(orZero(state.netWorth))}, ${name} ranks #${place} among music's wealthiest.`,
  ];
}

export function didYouKnow(): string {
  const { name } = state;
  const hits = topTenHits();
  // Two hits still get the modest story; the third changes it.
  const story =
    hits > 2
      ? sentence`${name} has scored ${hits} top-10 hits, placing them among the most charted artists in Corvanta history.`
      : sentence`${name} is grinding their way up, with every week bringing them closer to legend status.`;
  return orZero(state.netWorth) > 1e9
    ? `${story} Their billion-dollar net worth puts them in rare territory.`
    : story;
}
