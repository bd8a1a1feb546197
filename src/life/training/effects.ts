import { chanceOfBacklash } from '../../career/interviews/interview';
import type { Skills } from '../../core/record/standing';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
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
    case 'charisma':
      return betterAt(
        level,
        chanceOfBacklash,
        (chance) => sentence`Bold answers in interviews backfire ${chance} of the time.`,
      );
    case 'performance':
    case 'instruments':
    case 'management':
      return '';
    default:
      return level < BEST
        ? sentence`Each level adds ${songPoints(skill, level, level + 1)} quality to every new song.`
        : sentence`Your training adds ${songPoints(skill, UNTRAINED, BEST)} quality to every new song.`;
  }
}
