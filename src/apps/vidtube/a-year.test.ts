import { expect, test } from 'vitest';
import { recordPage } from '../../../testing/careers';
import { ARTISTS, twoYearsOf } from '../../../testing/two-years';
import { sameId } from '../../core/ids';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { newVideo } from './making/draft';
import { outlook } from './making/outlook';
import { publishFullVideo } from './making/publish';

const YEAR = 48;

/**
 * Makes a music video for each new single. Returns what the creator promised from ads within a year, and what they had
 * paid by then.
 */
async function adsOfYear(
  artist: (typeof ARTISTS)[keyof typeof ARTISTS],
): Promise<{ told: number; came: number }> {
  const shot = new Map<number, { told: number; week: number }>();
  const old = new Set<number>();
  const sums = { told: 0, came: 0 };
  for await (const { week } of twoYearsOf(artist)) {
    state.cash += 5_000;
    const singles = state.songs.filter((song) => isReleased(song) && !song.project && song.streams > 0);
    // Songs from before the test are past their best weeks.
    if (old.size === 0) for (const { id } of [{ id: 0 }, ...singles]) old.add(id);
    for (const song of singles) {
      if (old.has(song.id) || shot.has(song.id) || shot.size > 6) continue;
      const order = newVideo({ songId: song.id, type: 'music_video' });
      shot.set(song.id, { told: outlook(order, song).ads, week });
      publishFullVideo(order);
    }
    for (const [id, video] of shot) {
      if (week - video.week !== YEAR) continue;
      sums.told += video.told;
      sums.came += state.videos.find(({ songId }) => sameId(songId, id))!.revenue;
    }
  }
  return sums;
}

test.each(['middling', 'great'] as const)('ads pay a %s artist about what was foretold', async (who) => {
  recordPage();
  const { told, came } = await adsOfYear(ARTISTS[who]);
  expect(told).toBeGreaterThan(1_000);
  // The forecast assumes that the artist stays as famous as they are. They usually become more famous.
  expect(came / told).toBeGreaterThan(0.8);
  expect(came / told).toBeLessThan(3);
});
