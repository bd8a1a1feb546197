/*
 * Adds the list of unlocked milestone ids to the career, in type and in storage.
 */
import { keepInCareer } from '../../core/keep-in-career';

interface AchievementFields {
  unlockedAchievements: string[];
}

declare module '../../core/record/career' {
  interface Career extends AchievementFields {}
}

keepInCareer<AchievementFields>({ unlockedAchievements: { holds: 'texts' } });
