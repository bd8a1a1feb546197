/** The colours of a cover as a soft light behind the page. Nothing without a cover. */
export const CoverGlow = ({ src }: { src?: string | null }) =>
  src ? <img class="cover-glow picture-glow" src={src} alt="" aria-hidden="true" /> : null;
