import { chartCover } from '../../../data/pictures';

export interface Chart {
  /** The country whose plays are counted. The global chart counts those of all countries. */
  country: string;
  /** `name` is shown in the list of charts, `label` on the chart's own page. */
  name: string;
  label: string;
  title: string;
  about: string;
  picture: string;
  accent: string;
}

/** In the order in which the page of a chart offers them. */
export const CHARTS = {
  global: {
    country: 'US',
    name: 'Global',
    label: 'GLOBAL',
    title: 'TOP 50',
    about: 'The most played tracks across the game world this week.',
    picture: chartCover(31),
    accent: '#2b6a67',
  },
  usa: {
    country: 'US',
    name: 'United States',
    label: 'USA',
    title: 'TOP 50',
    about: 'The most played tracks in the United States right now.',
    picture: chartCover(7),
    accent: '#385f93',
  },
  nigeria: {
    country: 'NG',
    name: 'Nigeria',
    label: 'NIGERIA',
    title: 'TOP 50',
    about: 'The most played tracks in Nigeria this week.',
    picture: chartCover(27),
    accent: '#267a4f',
  },
  uk: {
    country: 'UK',
    name: 'United Kingdom',
    label: 'UNITED KINGDOM',
    title: 'TOP 40',
    about: 'The biggest tracks across the United Kingdom this week.',
    picture: chartCover(29),
    accent: '#8d3f53',
  },
  kpop: {
    country: 'KR',
    name: 'K-Pop',
    label: 'K-POP',
    title: 'TOP 50',
    about: 'The songs leading the global K-Pop conversation.',
    picture: chartCover(27),
    accent: '#72528d',
  },
  viral: {
    country: 'US',
    name: 'Viral',
    label: 'VIRAL',
    title: 'VIRAL 50',
    about: 'The fastest-moving tracks across social media right now.',
    picture: chartCover(5),
    accent: '#925836',
  },
} as const satisfies Record<string, Chart>;

export type ChartKey = keyof typeof CHARTS;
export const CHART_KEYS = Object.keys(CHARTS) as ChartKey[];

export const ALBUM_CHART = {
  title: 'TOP ALBUMS',
  about: 'The most played albums this week, ranked by the game’s current chart scores.',
};

/** What a chart ranks. */
export type Ranks = 'song' | 'album';
