/*
 * Plays one career along a road, as the ROAD environment variable asks, and appends its figures at
 * chosen weeks to a file. It asserts nothing, so it fails only when something throws.
 */
import { appendFileSync } from 'node:fs';
import { test } from 'vitest';
import { lifeOf, prepareLives } from '../../testing/lives';
import { ROADS } from '../../testing/roads';
import { evaluateCareerLevel } from '../career/levels/evaluate';
import { currentLevel } from '../career/levels/level-up';
import { state } from '../core/state';

prepareLives();
/**
 * Five parts, split at `|`: road, difficulty, seed, number of weeks and path of the output.
 * Without ROAD, the split throws while the file loads.
 */
const [road, difficulty, seed, weeks, out] = process.env.ROAD!.split('|');
test('measure', { timeout: 3_000_000 }, async () => {
  const rows: string[] = [];
  const at: Record<string, number> = {};
  for await (const week of lifeOf(
    Number(weeks),
    seed!,
    [difficulty as never, 'Prodigy', 'US'],
    ROADS[road as never],
  )) {
    const l = currentLevel().level;
    // `??=` keeps the first week on a level, even if the career later falls back to it.
    at[l] ??= week;
    if ([24, 48, 96, 192, 288, 384, 480].includes(week)) {
      const s = evaluateCareerLevel();
      rows.push(
        `w${week} L${l} cash ${Math.round(state.cash / 1e3)}K fans ${Math.round(state.fans / 1e3)}K streams ${Math.round((state.weeklyFinancials as any)?.streams ?? 0)} peak ${s.chartPeak} hits ${s.hits} gigs ${s.gigs} songs ${s.songs} albums ${s.albums} awards ${s.awards} nw ${Math.round(s.netWorth / 1e6)}M rev ${Math.round(s.revenue / 1e3)}K buzz ${state.buzz}`,
      );
    }
  }
  appendFileSync(out!, `== ${process.env.ROAD} levels ${JSON.stringify(at)}\n${rows.join('\n')}\n`);
});
