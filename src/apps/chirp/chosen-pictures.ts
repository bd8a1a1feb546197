import { live } from '../../core/live';

/** A picture chosen in a form that is still open, as a data URL. It is saved only with what the form makes. */
export const tempCommunityCover = live<string | null>(null);
