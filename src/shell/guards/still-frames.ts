/**
 * Light and pictures may reach over the edge of a screen, and a sheet comes from below it. What is cut off there can't be
 * scrolled by the player, but browsers do it when the focus, a screen reader or their own search moves on. Half of the
 * screen would be gone then, and no finger could bring it back.
 */
export function keepFramesStill(page: Document): void {
  const moveBack = ({ target }: Event) => {
    // Fields scroll by themselves to what is being typed.
    if (!(target instanceof HTMLElement) || target.matches(':is(input, textarea)')) return;
    const { overflowX, overflowY } = getComputedStyle(target);
    if (overflowX === 'hidden' && target.scrollLeft !== 0) target.scrollLeft = 0;
    if (overflowY === 'hidden' && target.scrollTop !== 0) target.scrollTop = 0;
  };
  // The browser tells of it before it draws the next frame, so nobody sees the way there.
  page.addEventListener('scroll', moveBack, { capture: true, passive: true });
}
