/*
 * Writes news about the given song and about three invented hits, and one magazine cover. The news
 * items are joined into one list first and then numbered together, so the player's story belongs
 * to week `now` and the others to the three weeks before it. Streams of the other songs are
 * 41,300,000 divided by their rank, which makes 20,650,000 at rank 2.
 */
import type { MagazineIssue, NewsItem } from '../../src/core/record/press';
import type { Song } from '../../src/core/record/song';
import { idIn } from '../world/calendar';

/** Articles about the player and about others. */
export const stories = (now: number, { id, title, artist, coverArt }: Song): NewsItem[] =>
  [
    {
      headline: `"${title}" Peaks at #7 on the Hot 100`,
      body: `${artist} reaches a new chart peak at #7 this week.`,
      isPlayer: true,
      refType: 'song' as const,
      refId: id,
      artist,
      coverArt,
      facts: { title, rank: 7, weeklyStreams: 2_150_686, totalStreams: 12_904_118 },
    },
    ...[
      ['No Signal Underground', 'Capitan Barlovento', 1],
      ['What We Said on the Last Night of the Longest Summer Anybody Remembers', 'Hazel and the Postmen', 2],
      ['Middle Seat', 'Dex Carbon', 3],
    ].map(([song, singer, rank]) => ({
      headline: `${singer}: “${song}” reaches #${rank} this week`,
      body: `The latest saved Hot 100 chart places “${song}” by ${singer} at #${rank}.`,
      artist: String(singer),
      facts: { title: String(song), rank: Number(rank), weeklyStreams: 41_300_000 / Number(rank) },
    })),
  ].map((story, place) => ({
    ...story,
    id: idIn(now - place, 50),
    week: `Week ${now - place}`,
    source: 'Chart Report',
  }));

/**
 * The issue is 20 weeks old, in its id as well as in `week`: 76 when `now` is 96. Without a cover
 * the caller passes null.
 */
export const covers = (now: number, cover: string | null): MagazineIssue[] => [
  {
    id: `mag_${idIn(now - 20, 60)}`,
    publication: 'VOLUME',
    headline: 'The quiet one is done being quiet',
    tone: 'Confident',
    layout: 'editorial',
    projectId: null,
    projectTitle: null,
    cover,
    week: now - 20,
    score: 82,
    reach: 318_000,
    fansGained: 2_400,
  },
];
