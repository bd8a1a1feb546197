/*
 * Describes the trainable skills for display, while their levels and prices live in the training
 * rules.
 */
import type { SkillId } from './training';

export interface SkillInfo {
  /**
   * Has to be unique, as it serves as the key of the card and `worthTraining` finds the entry by
   * it. That search takes a hit for granted for vocals, writing and producing.
   */
  id: SkillId;
  name: string;
  line: string;
  icon: string;
}

/** In the order of the Skill Lab: first what makes a better song. */
export const SKILLS: readonly SkillInfo[] = [
  { id: 'vocals', name: 'Vocals', line: 'Improves live performance & recording rating.', icon: 'microphone' },
  { id: 'writing', name: 'Songwriting', line: 'Better lyrics lead to higher critical acclaim.', icon: 'pen' },
  { id: 'producing', name: 'Producing', line: 'Boosts beat quality & technical mix score.', icon: 'sliders' },
  {
    id: 'performance',
    name: 'Performance',
    line: 'Increases Concert & Music Video presence.',
    icon: 'bolt',
  },
  {
    id: 'charisma',
    name: 'Charisma',
    line: 'Improves Interview outcomes & Fan loyalty.',
    icon: 'comment',
  },
  {
    id: 'instruments',
    name: 'Instruments',
    line: 'Helps in acoustic sessions and live shows.',
    icon: 'guitar',
  },
  {
    id: 'management',
    name: 'Management',
    line: 'Raises how far your label staff can be developed.',
    icon: 'user-tie',
  },
];
