/*
 * Connects the news to the shell: two views whose code is imported on demand, the step that runs
 * when the news screen opens, and the app's entry with its row. Opening the screen shows the page
 * first and collects the player's new stories afterwards.
 */
import { isRecorded } from '../../common/news';
import { type NoProps, open, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { figureOf } from '../../shell/social/figures';

declare module '../../core/page' {
  interface Views {
    news: NoProps;
    /** Opens a story by its key. */
    'news-article': { story: string };
  }
}

export const news: Feature = {
  views: {
    news: { draw: onDemand(async () => (await import('./news-view')).NewsView), full: true },
    'news-article': { draw: onDemand(async () => (await import('./article-view')).ArticleView), full: true },
  },
  screens: {
    async news() {
      // Comes before the wait, so the page doesn't depend on how long the report code takes to
      // load.
      switchView('news');
      // Adds stories about what has happened since the week began.
      const reports = await fetched(import('./desk/career-reports'));
      // The page may be drawn already, so it needs another update, but only if the capture reports
      // a change.
      if (reports.capturePlayerStories()) updateUI();
    },
  },
  apps: [
    {
      keys: ['News'],
      mark: 'news',
      opens: () => open('news'),
      row: {
        place: 170,
        name: 'Corvanta News',
        line: 'Charts, releases and you',
        // Applies the same `isRecorded` test as the feed, so the figure leaves out stories that
        // the page would not list.
        figure: () => figureOf(state.news.filter(isRecorded).length, 'stories'),
      },
    },
  ],
};
