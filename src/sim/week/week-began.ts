import { state } from '../../core/state';

/** Notes the fans and buzz with which a week begins. */
export function noteBeginning(): void {
  const { week, fans, buzz } = state;
  state.weekBegan = { week, fans, buzz };
}

/** The fans and buzz with which this week began. Older careers and the week after prison have no note of them. */
export const howWeekBegan = (): { fans: number; buzz: number } =>
  state.weekBegan?.week === state.week ? state.weekBegan : state;
