import { chanceOfBacklash } from '../../career/interviews/interview';
import type { Skills } from '../../core/record/standing';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { chanceOfTripping, playedBetter } from '../../live/concerts/moves';
import { freshSession } from '../../music/studio/new-session';
import { expectedPoints } from '../../music/studio/quality';
import { BEST, levelOf, type SkillId, UNTRAINED } from './training';

/** What this skill adds to the quality of every new song between two levels. */
function songPoints(skill: SkillId, from: number, to: number): string {
  const session = freshSession();
  const at = (level: number) => {
    const skills: Skills = { ...state.skills, [skill]: level };
    return expectedPoints(session, skills);
  };
  return (at(to) - at(from)).toFixed(1);
}

/** Says what can go wrong today and, before the last level, how rare it can become. */
function betterAt(
  level: number,
  chanceAt: (level: number) => number,
  inWords: (chance: string) => string,
): string {
  const today = inWords(percent(chanceAt(level)));
  return level < BEST ? `${today} ${sentence`At level 100, it's ${percent(chanceAt(BEST))}.`}` : today;
}

const percent = (chance: number): string => `${Math.round(100 * chance)}%`;

/** What the skill does for the player today, by the rules that read it. Empty if its description says it all. */
export function effectOf(skill: SkillId): string {
  const level = levelOf(skill);
  switch (skill) {
    case 'performance':
      return betterAt(
        level,
        chanceOfTripping,
        (chance) => sentence`Dancing on stage goes wrong ${chance} of the time.`,
      );
    case 'charisma':
      return betterAt(
        level,
        chanceOfBacklash,
        (chance) => sentence`Bold answers in interviews backfire ${chance} of the time.`,
      );
    case 'instruments':
      return onInstruments(level);
    case 'management':
      return '';
    default:
      return level < BEST
        ? sentence`Each level adds ${songPoints(skill, level, level + 1)} quality to every new song.`
        : sentence`Your training adds ${songPoints(skill, UNTRAINED, BEST)} quality to every new song.`;
  }
}

function onInstruments(level: number): string {
  const points = Math.round(playedBetter(level));
  const most = playedBetter(BEST);
  if (points < 1) return sentence`With training, your songs sound up to ${most} points better in concerts.`;
  const now = points === 1 ? '1 point' : sentence`${points} points`;
  return level < BEST
    ? sentence`Your songs sound ${now} better in concerts. At level 100, it's ${most}.`
    : sentence`Your songs sound ${now} better in concerts.`;
}
