import type { ComponentChildren } from 'preact';
import { SectionTitle } from './section-title';

interface SectionProps {
  /** The title above the figures, in capitals. */
  label: string;
  title: string;
  aside?: ComponentChildren;
  children: ComponentChildren;
}

/** The label has the colour of the page, if it sets a `--section-ink`. */
export function Section({ label, title, aside, children }: SectionProps) {
  return (
    <section class="mt-7">
      <p class="label -mb-4 text-(--section-ink,var(--color-ink-3))">{label}</p>
      <SectionTitle title={title} aside={aside} />
      {children}
    </section>
  );
}
