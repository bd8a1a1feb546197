/*
 * Makes music records around a song that the caller passes in: past and running campaigns, a leak,
 * and a draft that depends on no song. Campaigns and leak take id and title from the given song,
 * so they point to something that exists in the caller's career. Their weeks are counted from the
 * given week, whereas views, scores and other results are constants. The leak starts out
 * unresolved, with an empty response and history, so it shows the state before an answer.
 */
import type { SongDraft } from '../../src/core/record/catalogue';
import type { Song } from '../../src/core/record/song';
import type { LeakIncident } from '../../src/music/catalog/leak';
import type { DanceChallenge, SnippetCampaign } from '../../src/music/promotion/record';
import { dateText, idIn } from '../world/calendar';

/** Campaigns on the apps that fans took part in: snippets and dance challenges. */
export const campaignsOf = (
  single: Song,
  week: number,
): { snippetCampaigns: SnippetCampaign[]; danceChallenges: DanceChallenge[] } => {
  // Spread into both campaigns, so that they refer to the same song.
  const common = { songId: single.id, songTitle: single.title };
  // The snippet ran six weeks ago and is completed with no weeks remaining; the dance began last
  // week and is active with three left. In both, the platform figures add up to `totalViews`:
  // 669,600 + 334,800 + 235,600 = 1,240,000. Keep that sum when changing one of them.
  return {
    snippetCampaigns: [
      {
        ...common,
        id: `snippet_${idIn(week - 6, 3)}`,
        type: 'snippet',
        week: week - 6,
        score: 71,
        tier: 'trending',
        tierLabel: 'TRENDING',
        totalViews: 1_240_000,
        platforms: { cliptok: 669_600, instapic: 334_800, chirp: 235_600 },
        platformViews: { cliptok: 669_600, instapic: 334_800, chirp: 235_600 },
        weeksRemaining: 0,
        status: 'completed',
        hook: 'Chorus',
        length: 15,
        visual: 'Cinematic',
        cover: single.coverArt,
        reachShare: 1,
        preSaves: 48_200,
        hypeGain: 1_900,
      },
    ],
    danceChallenges: [
      {
        ...common,
        id: `dance_${idIn(week - 1, 3)}`,
        type: 'dance',
        week: week - 1,
        score: 88,
        tier: 'viral',
        tierLabel: 'VIRAL',
        totalViews: 6_815_000,
        platforms: { cliptok: 6_815_000, instapic: 0, chirp: 0 },
        weeksRemaining: 3,
        status: 'active',
        streamsAdded: 212_400,
        hashtag: '#GlassTideChallenge',
        difficulty: 'Easy',
        seed: 'Micro',
        uses: 18_300,
        peakUses: 12_100,
        momentum: 1,
      },
    ],
  };
};

/** A song that was left unfinished in the studio. */
export const halfMade: SongDraft = {
  title: 'Tin Roof in the Rain',
  cover: 'assets/charts/charts(15).jpg',
  genres: ['Pop', 'R&B'],
  themes: ['Nostalgic', 'Love'],
  studioState: { collabs: [{ name: 'Ida Marlow', price: 12_000 }] },
  lyrics: 'The radio is older than the house,\nand both of them are leaking.',
  takes: 3,
};

/** A leak of this song in this week, which the player hasn't answered yet. */
export const leakOf = ({ id, title }: Song, week: number): LeakIncident => ({
  id: `leak_${id}`,
  kind: 'song',
  songId: id,
  projectId: null,
  trackIds: [id],
  title,
  sourceType: 'vault',
  week,
  date: dateText(week),
  reach: 86_000,
  plays: 41_300,
  mentions: 2_870,
  sentiment: 64,
  hypeChange: -8,
  status: 'unresolved',
  response: '',
  history: [],
  fullLeak: true,
  source: 'A lost hard drive',
});
