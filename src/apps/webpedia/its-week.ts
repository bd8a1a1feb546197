/*
 * Adds one piece of news to the weekly log as soon as the player has enough fans for an article.
 */
import { state } from '../../core/state';
import { showApp } from '../../shell/phone/open-app';
import type { WeeklyEventLog } from '../../sim/week/week';
import { hasArticle } from './has-article';
import { way } from './way';

/** Tells the player once that the encyclopedia writes about them. */
export function tellOfArticle(log: WeeklyEventLog): void {
  if (state.knowsOfArticle || !hasArticle()) return;
  // This stays true in the career, so an artist who drops below 100,000 fans and rises again isn't
  // told twice.
  state.knowsOfArticle = true;
  log.push({
    kind: 'good',
    about: 'article',
    isNews: true,
    parts: ['Webpedia has an article about you.'],
    leadsTo: () => showApp(way, 'artist'),
  });
}
