import { goal } from '../../ui/focus';
import { path } from '../router/path';

/**
 * A page may still glide to a row when the player goes to another view. Chromium doesn't draw a view again that was hidden
 * in the middle of this, so the way back would lead to a black screen. Now it leads to where the page was going.
 */
export function stopGlides(page: Document): void {
  const gliding = new Set<Element>();
  const phase = { capture: true, passive: true };
  page.addEventListener('scroll', ({ target }) => target instanceof Element && gliding.add(target), phase);
  page.addEventListener(
    'scrollend',
    ({ target }) => {
      gliding.delete(target as Element);
      if (gliding.size === 0) goal.part = null;
    },
    phase,
  );
  path.subscribe(() => {
    if (gliding.size > 0) goal.part?.scrollIntoView({ block: 'center', behavior: 'instant' });
    goal.part = null;
    for (const each of gliding) {
      const { scrollTop: top, scrollLeft: left } = each;
      // Only a jump to another place ends a glide.
      each.scrollTo({ top: 0, left: 0, behavior: 'instant' });
      each.scrollTo({ top, left, behavior: 'instant' });
    }
    gliding.clear();
  });
}
