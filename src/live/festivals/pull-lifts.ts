/*
 * Tries out changes to the player's figures one at a time and lists those that would raise the
 * festival score noticeably. Nothing is changed in the state.
 */
import { incomingOffers } from '../../common/label-offers';
import { type Draw, fesPull, scoreOf } from './pull';

/** Something the player could do to be more attractive for festivals, and the points for it. */
export interface PullLift {
  icon: string;
  what: string;
  how: string;
  points: number;
}

/** The most effective first. */
export function pullLifts(): PullLift[] {
  const { score, ...now } = fesPull();
  const best = incomingOffers()[0];
  // The floor of 100 gives beginners a real target: with no fans, the goal is 1,000.
  const lifts: [icon: string, what: string, how: string, Partial<Draw>][] = [
    ['users', 'Ten times the fans', 'Releases, campaigns and tours', { fans: 10 * Math.max(now.fans, 100) }],
    ['bolt', 'Ten times the buzz', 'Releases, interviews and posts', { buzz: 10 * Math.max(now.buzz, 100) }],
    [
      'chart-line',
      'Three more songs in the top 40',
      'Their Hot 100 peak counts, even years later',
      { charted: now.charted + 3 },
    ],
    ['star', 'The next career level', 'Your profile shows what you need', { lvl: Math.min(15, now.lvl + 1) }],
  ];
  // Signed players don't see this one. Without an offer, a label of tier 1 is assumed.
  if (now.labelT === 0) {
    const who = best ? `${best.name} would sign you now` : 'Labels call once you have more buzz';
    lifts.push(['building', 'A record deal', who, { labelT: best?.tier ?? 1 }]);
  }
  // Replaces one figure and keeps the rest, so the gains are separate. At level 15 the next level
  // changes nothing and drops out.
  return lifts
    .map(([icon, what, how, change]) => ({ icon, what, how, points: scoreOf({ ...now, ...change }) - score }))
    .filter(({ points }) => points >= 0.5)
    .sort((one, other) => other.points - one.points);
}
