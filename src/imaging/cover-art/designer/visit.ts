import { careerMemory } from '../../../core/this-career';
import { liesInFront } from '../../../shell/overlays/front';
import { LEVEL } from '../../../shell/overlays/levels';
import type { CoverArtRequest } from '../cover-art-request';

export interface Visit extends CoverArtRequest {
  /** Leaves the designer, once the design is there. */
  leave?: () => unknown;
}

/**
 * The open cover designer, or null. Every opening has its own: what was asked for in one never reaches the next.
 */
export const visit = careerMemory<Visit | null>(() => null);
liesInFront(
  () => visit.value && { level: LEVEL.designer, close: visit.value.leave ?? (() => visit.set(null)) },
);

/** Waits for a photo or the like. Null if the designer was closed meanwhile. */
export async function forThisVisit<Answer>(answer: Promise<Answer>): Promise<Answer | null> {
  const asked = visit.value;
  const given = await answer;
  return asked && visit.value === asked ? given : null;
}
