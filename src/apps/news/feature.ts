import { isRecorded, storyKey } from '../../common/news';
import { type NoProps, open, updateUI } from '../../core/page';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { figureOf } from '../../shell/social/figures';
import { capturePlayerStories } from './desk/career-reports';
import { newsRefreshTab } from './feed';

declare module '../../core/page' {
  interface Views {
    news: NoProps;
    /** By the key of the story. */
    'news-article': { story: string };
  }
  interface Screens {
    /** Opens the paper at this story: the way back leads through the list that it stands in. */
    readStory: { story: string };
  }
}

export const news: Feature = {
  views: {
    news: { draw: onDemand(async () => (await import('./news-view')).NewsView), full: true },
    'news-article': { draw: onDemand(async () => (await import('./article-view')).ArticleView), full: true },
  },
  screens: {
    news() {
      // What happened since the week began is in the paper, too.
      if (capturePlayerStories()) updateUI();
      switchView('news');
    },
    readStory({ story: key }) {
      const story = state.news.find((each) => storyKey(each) === key);
      newsRefreshTab(story?.isPlayer ? 'player' : 'industry');
      open('news');
      switchView('news-article', { story: key });
    },
  },
  apps: [
    {
      keys: ['News'],
      mark: 'news',
      opens: () => open('news'),
      row: {
        place: 140,
        name: 'Corvanta News',
        line: 'Charts, releases and you',
        figure: () => figureOf(state.news.filter(isRecorded).length, 'stories'),
      },
    },
  ],
};
