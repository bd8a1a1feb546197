/*
 * Compares the player's place on the rich list with the best milestone already announced, and logs
 * one piece of news only when a better one is reached.
 */
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { showApp } from '../../shell/phone/open-app';
import type { WeeklyEventLog } from '../../sim/week/week';
import { PRINTED, richList } from './rich-list';
import { way } from './way';

const MILESTONES = [1, 10, PRINTED];

/** Tells players once when they enter the printed list, its top 10 and its first place. */
export function tellPlaceAmongRichest(log: WeeklyEventLog): void {
  // Zero becomes infinity, so that even 50 beats it.
  const known = state.richListNews || Number.POSITIVE_INFINITY;
  if (known === 1) return;
  const { place } = richList();
  // Ascending order matters: place 7 finds 10 before 50.
  const reached = MILESTONES.find((milestone) => place <= milestone);
  if (!reached || reached >= known) return;
  state.richListNews = reached;
  log.push({
    kind: 'good',
    about: 'money',
    isNews: true,
    parts: [
      reached === 1
        ? "You're the richest artist in music."
        : sentence`You're #${place} on the Forbs rich list.`,
    ],
    leadsTo: () => showApp(way, 'lists'),
  });
}
