import { inWork } from '../../core/in-work';

/** What the player has typed into the settings of the site and not saved yet. */
export const typedTexts = inWork<{ bio: string; customDomain: string; announcement: string }>();
