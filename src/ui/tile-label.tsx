import { inLanguage } from '../i18n/in-language';

/** The name of a figure, in capitals. It may wrap, but only between words. */
export function TileLabel({ children }: { children: string }) {
  const longest = Math.max(
    ...inLanguage(children)
      .split(' ')
      .map((word) => word.length),
  );
  return (
    <span class="fit shrink-0">
      <span class={`label block ${longest > 9 ? 'long-label' : ''}`} style={{ '--ems': longest * 0.76 }}>
        {children}
      </span>
    </span>
  );
}
