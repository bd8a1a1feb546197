import { dateText } from './calendar';
import { state } from './state';

/** The game date as text. */
export const getGameDateString = (): string => dateText(state.date);
