/** What each phone app is opened by. Screens and stored careers use all of these. */
const KEYS = {
  chirp: ['X', 'chirp', 'Chirp'],
  soundify: ['Soundify'],
  vidtube: ['YouTube', 'VidTube'],
  instapic: ['Instapic'],
  awards: ['Awards'],
  tixdal: ['Tidal', 'Tixdal'],
  webpedia: ['Wikipedia', 'Webpedia'],
  cliptok: ['TikTok', 'clipTok', 'ClipTok'],
  ratecritic: ['Pitchfork', 'RateCritic', 'Rate Critic'],
  zezeziz: ['TheFork', 'Zez Eziz'],
  tunix: ['Tunix'],
  pulse: ['Pulse'],
  rirezaz: ['Kworb', 'Rirezaz'],
  imusic: ['iTunesStore', 'Imusic'],
  mail: ['Mail'],
  soundwave: ['SoundCloud', 'Sound wave'],
  forbs: ['Forbs', 'Forbers'],
  voduvozir: ['VodUvozir'],
  artistwebsite: ['ArtistWebsite'],
} as const;

export type AppName = keyof typeof KEYS;
/**
 * Because of `as const`, this is a union of the listed spellings, such as 'X' or 'TikTok', rather
 * than plain string.
 */
export type AppKey = (typeof KEYS)[AppName][number];

/**
 * Turns the table round for lookup by key: 'X', 'chirp' and 'Chirp' each lead to 'chirp'. A key
 * listed under two apps would go to the later one.
 */
const APPS = new Map<string, AppName>(
  Object.entries(KEYS).flatMap(([app, keys]) => keys.map((key) => [key, app as AppName] as const)),
);

/**
 * Matching is exact, including case and spaces, and an unlisted key gives undefined.
 */
export function appOf(key: string): AppName | undefined {
  return APPS.get(key);
}
