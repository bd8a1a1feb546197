/** An icon by its short name ("bolt"), or by full classes as stored in data. */
export function Icon({ name, class: classes = '' }: { name: string; class?: string }) {
  const glyph = name.includes(' ') ? name : `fas fa-${name.replace(/^fa-/, '')}`;
  return <i class={`${glyph} ${classes}`} aria-hidden="true" />;
}
