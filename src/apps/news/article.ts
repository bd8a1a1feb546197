/*
 * Turns a stored story into what the article page prints: paragraphs for the text and glance for
 * the table of facts. Both read the same facts object, and either copes with a story that has
 * none. A fact that is missing leaves out its sentence or row, so old and new kinds of story need
 * no separate handling.
 */
import { formatCompact } from '../../core/format';
import type { NewsFacts, NewsItem } from '../../core/record/press';
import { sentence } from '../../i18n/sentence';
import { artistName } from './desk/career-reports';
import { artistFor } from './picture';

/** The text of a story, built from the figures that were stored with it. */
export function paragraphs(story: NewsItem): string[] {
  const { body, facts = {} } = story;
  const { title, weeklyStreams, totalStreams, rank, followers, monthlyListeners, digitalSales } = facts;
  const artist = subjectOf(story);
  const week = story.week || 'the reporting week';
  const streams = formatCompact(weeklyStreams);
  // Figures are tested against undefined, so a zero still gets its sentence, while an empty title
  // doesn't. The filter then removes the gaps and keeps the order. A lifetime total is only
  // mentioned together with weekly streams; without them it appears in the table alone.
  return [
    body,
    title &&
      sentence`The reported release is “${title}” by ${artist}. This article records its position and consumption at ${week}.`,
    weeklyStreams !== undefined &&
      `${
        totalStreams === undefined
          ? sentence`The release recorded ${streams} streams in the reporting week.`
          : sentence`The release recorded ${streams} streams in the reporting week, which brings it to a recorded lifetime total of ${formatCompact(totalStreams)}.`
      } Weekly activity and lifetime totals measure different parts of a release's performance.`,
    rank !== undefined &&
      sentence`Its recorded chart position was #${rank}. This position comes from the saved chart results of that week rather than a forecast or an assumed future ranking.`,
    followers !== undefined &&
      sentence`${artist}'s recorded Chirp audience was ${formatCompact(followers)} followers. This is a figure of followers, not of unique listeners or streams.`,
    monthlyListeners !== undefined &&
      sentence`The recorded monthly audience reached ${formatCompact(monthlyListeners)} listeners. This measure is distinct from cumulative streams and from the follower count.`,
    digitalSales !== undefined &&
      sentence`The simulation recorded ${formatCompact(digitalSales)} digital downloads during the week, counted apart from streams.`,
  ].filter((text): text is string => Boolean(text));
}

/** The artist that a story is about. */
const subjectOf = (story: NewsItem): string =>
  story.isPlayer ? artistName() : story.artist || artistFor(story)?.name || 'The artist';

/**
 * Also decides which facts are shown: glance skips a fact without a label here, so a new kind of
 * fact stays hidden until it gets one.
 */
const LABELS: Readonly<Partial<Record<keyof NewsFacts, string>>> = {
  title: 'Release',
  rank: 'Chart position',
  weeklyStreams: 'Streams this week',
  totalStreams: 'Lifetime streams',
  followers: 'Chirp followers',
  monthlyListeners: 'Monthly listeners',
  digitalSales: 'Digital downloads',
  quality: 'Production quality',
  tier: 'Milestone',
  video: 'Video',
  views: 'Recorded views',
  merch: 'Merchandise',
  revenue: 'Revenue ($)',
  playlist: 'Playlist',
  collaborators: 'Collaborators',
  tour: 'Tour',
  shows: 'Recorded stops',
  scheduledStops: 'Scheduled stops',
};

/** Figures that are never shortened. */
const WHOLE: readonly string[] = ['rank', 'quality'];

interface GlanceFact {
  name: string;
  label: string;
  value: string;
  isFigure: boolean;
}

/** The facts below "At a glance", in the order in which they were stored. */
export function glance({ facts = {} }: NewsItem): GlanceFact[] {
  return Object.entries(facts).flatMap(([name, fact]) => {
    const label = LABELS[name as keyof NewsFacts];
    const isFigure = typeof fact === 'number';
    // A rank of 12 stays “12”, while stream counts go through formatCompact. Text is kept as it
    // is, and null or undefined becomes an empty string.
    const value = isFigure && !WHOLE.includes(name) ? formatCompact(fact) : String(fact ?? '');
    // An empty array makes flatMap drop the fact, so filtering and mapping happen in one pass.
    return label ? [{ name, label, value, isFigure }] : [];
  });
}
