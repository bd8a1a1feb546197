import { formatCompact } from '../../core/format';
import type { NewsFacts, NewsItem } from '../../core/record/press';
import * as texts from './article-texts.data';
import { artistName, inTurn } from './desk/file-story';
import { FOLLOWER_TIERS, LISTENER_TIERS, tierOf } from './desk/tiers';
import { artistFor } from './picture';

/** A story told from the figures that were recorded with it. */
export function paragraphs(story: NewsItem): string[] {
  const { body, week, facts = {}, turn = 0 } = story;
  const subject = subjectOf(story);
  const told = [body];
  const tell = (text: string) => told.push(text);

  if (facts.title) {
    const beginning = inTurn(texts.RELEASE, turn)({ title: `“${facts.title}”`, subject });
    tell(beginning + inTurn(texts.RELEASE_WHEN, turn)(week || 'the reporting week'));
  }
  if (facts.weeklyStreams !== undefined) {
    const weekly = formatCompact(facts.weeklyStreams);
    const total = facts.totalStreams === undefined ? '' : formatCompact(facts.totalStreams);
    tell(`${inTurn(texts.STREAMS, turn)({ weekly, total })} ${inTurn(texts.STREAMS_MEANING, turn)()}`);
  }
  if (facts.rank !== undefined) {
    tell(inTurn(texts.RANK, turn)(facts.rank) + inTurn(texts.RANK_SOURCE, turn)());
  }
  if (facts.followers !== undefined) {
    const tier = Math.max(0, tierOf(FOLLOWER_TIERS, facts.followers));
    tell(inTurn(texts.FOLLOWERS, tier)({ subject, people: formatCompact(facts.followers) }));
  }
  if (facts.monthlyListeners !== undefined) {
    const tier = Math.max(0, tierOf(LISTENER_TIERS, facts.monthlyListeners));
    tell(inTurn(texts.LISTENERS, tier)(formatCompact(facts.monthlyListeners)));
  }
  if (facts.digitalSales !== undefined) {
    tell(
      inTurn(texts.DOWNLOADS, turn)(formatCompact(facts.digitalSales)) +
        inTurn(texts.DOWNLOADS_APART, turn)(),
    );
  }
  return told.filter(Boolean);
}

const subjectOf = (story: NewsItem): string =>
  story.isPlayer ? artistName() : story.artist || artistFor(story)?.name || 'The artist';

const LABELS: Readonly<Record<keyof NewsFacts, string>> = {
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

/** Figures that are read digit by digit. */
const WHOLE: readonly string[] = ['rank', 'quality'];

interface GlanceFact {
  name: string;
  label: string;
  value: string;
  isFigure: boolean;
}

/** What stands "At a glance", in the order in which it was recorded. */
export function glance({ facts = {} }: NewsItem): GlanceFact[] {
  return Object.entries(facts).flatMap(([name, fact]) => {
    const label = LABELS[name as keyof NewsFacts];
    const isFigure = typeof fact === 'number';
    const value = isFigure && !WHOLE.includes(name) ? formatCompact(fact) : String(fact ?? '');
    return label ? [{ name, label, value, isFigure }] : [];
  });
}
