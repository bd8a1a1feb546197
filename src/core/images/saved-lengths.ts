import { isRecord, type JsonRecord } from '../../platform/store/json';

/** How much of its long lists a stored career keeps. Those with the newest entry first are cut at the end. */
const NEWEST_FIRST: Record<string, number> = {
  news: 500,
  emails: 500,
  alerts: 500,
  feed: 500,
  fanReviews: 600,
  pastEvents: 400,
  communityFeed: 300,
  tiktokVideos: 400,
  snippetCampaigns: 120,
  albumAnnouncements: 80,
};
const NEWEST_LAST: Record<string, number> = { financialHistory: 2600 };
const CHART_WEEKS = 6;

/** Shortens the lists of a copy of the career; the lists of the career itself stay whole. */
export function shortenLists(copy: JsonRecord, chartWeeks = CHART_WEEKS): void {
  for (const [field, length] of Object.entries(NEWEST_FIRST)) {
    const list = copy[field];
    if (Array.isArray(list) && list.length > length) copy[field] = list.slice(0, length);
  }
  for (const [field, length] of Object.entries(NEWEST_LAST)) {
    const list = copy[field];
    if (Array.isArray(list) && list.length > length) copy[field] = list.slice(-length);
  }
  const charts = copy.chartHistory;
  if (isRecord(charts)) {
    const lastWeeks = (weeks: unknown) => (Array.isArray(weeks) ? weeks.slice(-chartWeeks) : []);
    copy.chartHistory = {
      hot100: lastWeeks(charts.hot100),
      top200: lastWeeks(charts.top200),
      artists: lastWeeks(charts.artists),
    };
  }
}
