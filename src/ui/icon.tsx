import type { CSSProperties } from 'preact';

interface IconProps {
  /** A short name ("bolt"), or full classes as stored in data. */
  name: string;
  class?: string;
  style?: CSSProperties;
}

export function Icon({ name, class: classes = '', style }: IconProps) {
  const glyph = name.includes(' ') ? name : `fas fa-${name.replace(/^fa-/, '')}`;
  return <i class={`${glyph} ${classes}`} style={style} aria-hidden="true" />;
}
