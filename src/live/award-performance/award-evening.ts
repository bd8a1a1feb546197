import type { AwardShow } from '../../career/awards/award-shows.data';
import { nightOfNominee } from '../../career/awards/night/ceremony';
import { wasAtAwards } from '../../career/awards/night/stay-away';
import { careerMemory } from '../../core/this-career';

/** The show whose invitation is due as soon as the player has sung, or doesn't want to. */
export const pending = careerMemory<AwardShow | null>(() => null);

/** An award show has the evening of this week, or still wants it. */
export const isAwardEvening = (): boolean =>
  pending.value !== null || nightOfNominee() !== undefined || wasAtAwards();
