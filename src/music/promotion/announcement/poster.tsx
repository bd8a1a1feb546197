interface PosterProps {
  /** Nothing while it is being drawn. */
  src: string | null;
  class?: string;
}

/** A sheet on the wall, with its shape from the start. */
export function Poster({ src, class: classes = '' }: PosterProps) {
  const look = `aspect-[4/5] rounded-tile bg-riser shadow-2xl outline-1 -outline-offset-1 outline-line ${classes}`;
  return src ? <img src={src} alt="Tracklist poster" class={look} /> : <div class={look} />;
}
