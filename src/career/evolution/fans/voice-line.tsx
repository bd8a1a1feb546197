import { cvtCountryFlag } from '../country-flag';
import type { Voice } from './voices';

/** A comment by a fan, with their name and town. */
export const VoiceLine = ({ voice: { name, town, code, text } }: { voice: Voice }) => (
  <figure class="mt-2 rounded-tile bg-riser px-3 py-2.5">
    <blockquote dir="auto" class="text-[14px] leading-snug">
      {text}
    </blockquote>
    <figcaption class="small mt-1.5">
      <span class="sign">{cvtCountryFlag(code)}</span> {name}, {town}
    </figcaption>
  </figure>
);
