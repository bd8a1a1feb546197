import { worded } from '../../common/worded';
import { formatCompact } from '../../core/format';
import { sameId } from '../../core/ids';
import type { NewsFacts, NewsItem } from '../../core/record/press';
import { state } from '../../core/state';
import { artistOf } from '../../music/catalog/song-facts';
import * as texts from './article-texts.data';
import { figuresOf } from './desk/figures';
import { artistName, inTurn } from './desk/file-story';
import { FOLLOWER_TIERS, LISTENER_TIERS, tierOf } from './desk/tiers';
import { artistFor } from './picture';

/** The text of a story, built from the figures that were stored with it. */
export function paragraphs(story: NewsItem): string[] {
  const { body, facts = {}, turn = 0, remark } = story;
  const week = story.week || 'this week';
  const artist = subjectOf(story);
  const told = new Map(
    figuresOf({ facts, week }).map(({ about, said, words }) => [
      about,
      remark?.about === about ? remark.text : worded(inTurn(said.plain, turn), words),
    ]),
  );
  return [
    body,
    facts.title && `“${facts.title}” by ${artist}, ${week}.`,
    told.get('streams'),
    told.get('place'),
    facts.followers !== undefined && onTier(texts.FOLLOWERS, FOLLOWER_TIERS, facts.followers, artist),
    facts.monthlyListeners !== undefined &&
      onTier(texts.LISTENERS, LISTENER_TIERS, facts.monthlyListeners, artist),
    told.get('downloads'),
  ].filter((text): text is string => Boolean(text));
}

const onTier = (said: readonly string[], tiers: readonly number[], count: number, artist: string): string =>
  worded(inTurn(said, Math.max(0, tierOf(tiers, count))), { artist, people: formatCompact(count) });

/** The artist that a story is about. If the player is only a guest on the song, the main artist. */
function subjectOf(story: NewsItem): string {
  if (story.artist) return story.artist;
  if (!story.isPlayer) return artistFor(story)?.name || 'The artist';
  const song = state.songs.find(({ id }) => sameId(id, story.refId));
  return song ? artistOf(song) : artistName();
}

const LABELS: Readonly<Partial<Record<keyof NewsFacts, string>>> = {
  title: 'Title',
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
  film: 'Film',
  boxOffice: 'Box office ($)',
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
    const value = isFigure && !WHOLE.includes(name) ? formatCompact(fact) : String(fact ?? '');
    return label ? [{ name, label, value, isFigure }] : [];
  });
}
