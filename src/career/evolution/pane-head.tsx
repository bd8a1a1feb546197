interface PaneHeadProps {
  /** Small, above the title. */
  caption: string;
  title: string;
  children: string;
}

/** Says what a page of the hub is for. */
export const PaneHead = ({ caption, title, children }: PaneHeadProps) => (
  <header class="mt-[22px] mb-4">
    <p class="label">{caption}</p>
    <h2 class="figure mt-2 text-[28px] leading-tight">{title}</h2>
    <p class="small mt-2">{children}</p>
  </header>
);
