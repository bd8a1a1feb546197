import type { ComponentChildren } from 'preact';

/**
 * What a button in a row is about. Eyes see it beside the button, so it is only there for screen readers, which read one
 * button after the other. Wrap names that somebody has typed in a `<bdi>`.
 */
export const About = ({ children }: { children: ComponentChildren }) => (
  <>
    {' '}
    <span class="sr-only">{children}</span>
  </>
);
