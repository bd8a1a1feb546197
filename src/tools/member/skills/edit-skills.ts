/*
 * Reads and writes the skill levels for an editor. The list of editable skills drives everything:
 * currentSkills and allMaxed build a full set of levels from it, and premiumSaveSkills writes such
 * a set back to the career.
 */
import { within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { hurrySave } from '../../../core/saving/changes';
import { state } from '../../../core/state';
import { BEST, levelOf, type SkillId } from '../../../life/training/training';

interface EditableSkill {
  id: SkillId;
  name: string;
  line: string;
}

export const EDITABLE_SKILLS: readonly EditableSkill[] = [
  { id: 'vocals', name: 'Vocals', line: 'Pitch, control and recording quality' },
  { id: 'writing', name: 'Songwriting', line: 'Lyrics, hooks and composition' },
  { id: 'producing', name: 'Production', line: 'Beats, arrangement and sonic quality' },
  { id: 'performance', name: 'Performance', line: 'Live presence and tour results' },
  { id: 'charisma', name: 'Charisma', line: 'Public appeal and collaboration pull' },
  { id: 'instruments', name: 'Instruments', line: 'Musicianship and session versatility' },
  { id: 'management', name: 'Management', line: 'Deals, budgets and career decisions' },
];

export type SkillLevels = Record<SkillId, number>;

/**
 * The cast hides gaps, so a new SkillId must also be added to the list above.
 */
export const currentSkills = (): SkillLevels =>
  Object.fromEntries(EDITABLE_SKILLS.map(({ id }) => [id, Math.round(levelOf(id))])) as SkillLevels;

export const allMaxed = (): SkillLevels =>
  Object.fromEntries(EDITABLE_SKILLS.map(({ id }) => [id, BEST])) as SkillLevels;

export function premiumSaveSkills(levels: SkillLevels): void {
  // Input that isn't a number becomes 0, and the rest is held between 0 and BEST. The copy to
  // production comes after the loop because it needs the new producing level.
  for (const { id } of EDITABLE_SKILLS) state.skills[id] = within(0, Number(levels[id]) || 0, BEST);
  // Label mates go by the other one.
  state.skills.production = state.skills.producing;
  // Comes after both writes, so the save covers them.
  hurrySave();
  updateUI();
  showToast('Skills updated', undefined, 'success');
}
