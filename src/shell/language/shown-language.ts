import { live } from '../../core/live';

/** The language that the page is drawn in. A new one draws everything anew. */
export const shownLanguage = live('en');
