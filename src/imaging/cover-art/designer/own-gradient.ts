import { careerMemory } from '../../../core/this-career';
import { DIRECTIONS } from './style.data';

interface Gradient {
  from: string;
  to: string;
  angle: number;
}

export const NEW_GRADIENT: Gradient = { from: '#111827', to: '#a855f7', angle: DIRECTIONS[0][0] };

/** The gradient that the player is mixing. It stays until the designer is closed. */
export const ownGradient = careerMemory(() => NEW_GRADIENT);
