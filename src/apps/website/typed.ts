import { unfinished } from '../../core/unfinished';

/** What the player has typed into the settings of the site and not saved yet. */
export const typedTexts = unfinished<{ bio: string; customDomain: string; announcement: string }>(
  'siteTexts',
  () => true,
  { least: { bio: '', customDomain: '', announcement: '' } },
);
