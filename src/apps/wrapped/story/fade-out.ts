const FADING_MS = 300;

/** The screen below is there at once. A picture of what was closed fades above it. */
export function fadeOut(closed: HTMLElement | null): void {
  if (!closed) return;
  const { left, top, width, height } = closed.getBoundingClientRect();
  const picture = closed.cloneNode(true) as HTMLElement;
  picture.removeAttribute('id');
  picture.inert = true;
  for (const part of picture.querySelectorAll<HTMLElement>('*')) part.style.animation = 'none';
  Object.assign(picture.style, {
    position: 'fixed',
    inset: 'auto',
    left: `${left}px`,
    top: `${top}px`,
    width: `${width}px`,
    height: `${height}px`,
    zIndex: '9999',
  });
  closed.ownerDocument.body.append(picture);
  const fading = picture.animate({ opacity: [1, 0] }, { duration: FADING_MS, fill: 'forwards' });
  fading.onfinish = () => picture.remove();
}
