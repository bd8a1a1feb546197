import { handleOf } from '../../common/accounts';
import { CHART_DATA } from '../../core/chart-world';
import { count } from '../../core/numbers';
import { npcDraw, npcHandleHash } from './artist-name';

const DOLLARS_A_FAN = 2.5;
/** The most dollars that don't depend on the fans: houses, paintings, a football club. */
const MOST_BESIDES = 5_000_000;
const OTHER_ASSETS = 50;

/**
 * What an invented artist is worth, in dollars. Most of it grows with their fans. The rest is worked out from the
 * name, so it is the same in every app and on every day.
 */
export function fortuneOf(name: string, fans: unknown = fansOf(name)): number {
  const besides = npcDraw(npcHandleHash(handleOf(name)), OTHER_ASSETS) / 2_147_483_647;
  return Math.floor(count(fans) * DOLLARS_A_FAN + besides * MOST_BESIDES);
}

const fansOf = (name: string) => CHART_DATA.artists.find((artist) => artist.name === name)?.totalFans;
