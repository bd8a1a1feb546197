import type { CSSProperties } from 'preact';

interface IconProps {
  /**
   * The short name ("bolt"), or full classes as stored in data. The build ships only icons whose names it finds in the
   * code, so write each one out in full.
   */
  name: string;
  /** What it says, for screen readers. Only needed if no text beside it says so. */
  label?: string;
  class?: string;
  style?: CSSProperties;
}

/** Blockers take a sign called "share" for an advertisement. Under its other name, they leave it alone. */
const UNBLOCKED: Readonly<Record<string, string>> = { share: 'mail-forward' };

export function Icon({ name, label, class: classes = '', style }: IconProps) {
  const glyph = name.includes(' ') ? name : `fas fa-${UNBLOCKED[name] ?? name.replace(/^fa-/, '')}`;
  const look = `${glyph} ${classes}`;
  return label ? (
    <i class={look} style={style} role="img" aria-label={label} />
  ) : (
    <i class={look} style={style} aria-hidden="true" />
  );
}
