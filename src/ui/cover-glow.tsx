/** The light that a cover throws on the page around it. Nothing without a cover. */
export const CoverGlow = ({ src }: { src?: string | null }) =>
  src ? <img class="cover-glow picture-glow" src={src} alt="" aria-hidden="true" /> : null;
