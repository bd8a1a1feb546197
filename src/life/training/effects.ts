import { chanceOfBacklash } from '../../career/interviews/interview';
import type { Skills } from '../../core/record/standing';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { chanceOfTripping, playedBetter } from '../../live/concerts/moves';
import { freshSession } from '../../music/studio/new-session';
import { expectedPoints } from '../../music/studio/quality';
import { isOpen, levelOf, type SkillId } from './training';

/** What one more level of this skill adds to the quality of every new song. */
function songPoints(skill: SkillId): number {
  const session = freshSession();
  const trained: Skills = { ...state.skills, [skill]: levelOf(skill) + 1 };
  return expectedPoints(session, trained) - expectedPoints(session, state.skills);
}

const percent = (chance: number): string => `${Math.round(100 * chance)}%`;

/** What the skill does for the player today, by the rules that read it. */
export function effectOf(skill: SkillId): string {
  const level = levelOf(skill);
  switch (skill) {
    case 'performance':
      return sentence`Dance on stage, and it goes wrong ${percent(chanceOfTripping(level))} of the time.`;
    case 'charisma':
      return sentence`Bold answers in interviews backfire ${percent(chanceOfBacklash(level))} of the time.`;
    case 'instruments':
      return sentence`Your songs come across ${Math.round(playedBetter(level))} points better in concerts.`;
    case 'management':
      return isOpen(skill) ? '' : 'You need a label of your own for this.';
    default:
      return sentence`Each level adds ${songPoints(skill).toFixed(1)} quality to every new song.`;
  }
}
