/** A glyph of the icon font: its short name ("bolt"), or whole classes as the game's data write them. */
export function Icon({ name, class: classes = '' }: { name: string; class?: string }) {
  const glyph = name.includes(' ') ? name : `fas fa-${name.replace(/^fa-/, '')}`;
  return <i class={`${glyph} ${classes}`} aria-hidden="true" />;
}
