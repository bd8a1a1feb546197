interface PosterProps {
  /** Null while the poster is being drawn. */
  src: string | null;
  class?: string;
}

/** A poster. It has its final size even while the picture is loading. */
export function Poster({ src, class: classes = '' }: PosterProps) {
  const look = `aspect-[4/5] rounded-tile bg-riser shadow-2xl outline-1 -outline-offset-1 outline-line ${classes}`;
  return src ? <img src={src} alt="Tracklist poster" class={look} /> : <div class={look} />;
}
