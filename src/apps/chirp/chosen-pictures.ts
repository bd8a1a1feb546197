import { live } from '../../core/live';

/** Pictures chosen in a form that is still open, as data URLs. They are saved only with what the form makes. */
export const tempCommunityCover = live<string | null>(null);
export const tempChirpAvatar = live<string | null>(null);
export const tempChirpBanner = live<string | null>(null);
