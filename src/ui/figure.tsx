interface FigureProps {
  children: string | number;
  /** In pixels, as long as the text fits; a longer one is set smaller. */
  size: number;
  id?: string;
  class?: string;
}

/** A figure that matters. It takes the width of its place and never breaks or runs out of it. */
export function Figure({ children, size, id, class: classes = '' }: FigureProps) {
  return (
    <span class={`fit ${classes}`} style={{ '--size': `${size}px`, '--ems': widthOf(String(children)) }}>
      <span id={id} class="figure">
        {children}
      </span>
    </span>
  );
}

/** About how wide the text runs, in ems of this face: digits are all alike, points narrow, capitals wide. */
function widthOf(text: string): number {
  let ems = 0;
  for (const letter of text)
    ems += /[.,]/.test(letter) ? 0.31 : /[MW%]/.test(letter) ? 1 : /[A-Z]/.test(letter) ? 0.83 : 0.67;
  return ems;
}
