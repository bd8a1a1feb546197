/** Whatever no other part contains is built into the same file as this. The letters of the cover designer belong to it. */
import { OWN_FONTS } from '../imaging/cover-art/designer/paint/faces';
import { fetchLetters } from '../platform/fonts';
import { whenAtRest } from '../ui/at-rest';

/** Before the new styles have been applied, the first letters would hold up the page. */
export const fetchCoverLetters = (): unknown => whenAtRest(() => fetchLetters(OWN_FONTS));
