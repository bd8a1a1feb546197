import { inSense } from '../../i18n/in-language';

/** Titles whose one word means something else on other screens. */
const IN_SENSE: Readonly<Record<string, () => string>> = {
  Audience: () => inSense('Audience', 'who can see it'),
  Cancelled: () => inSense('Cancelled', 'a show'),
  Locked: () => inSense('Locked', 'money'),
  Released: () => inSense('Released', 'just now'),
  Scheduled: () => inSense('Scheduled', 'one song'),
  Signed: () => inSense('Signed', 'a contract'),
  Sold: () => inSense('Sold', 'a deal'),
};

/** The title of a notice as it is drawn. The career keeps it in English, because the player may change the language. */
export const noticeTitle = (title: string): string => IN_SENSE[title]?.() ?? title;
