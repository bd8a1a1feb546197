/*
 * Builds the list of the phone's apps with a line of text, a picture and a figure for each.
 * `directory` first reads what several sources say about the career, then writes the rows in their
 * fixed order; `app` and `count` fill in what most of them share. The texts and news marks are
 * snapshots, so the list has to be built again after the state changes, while `open` acts when it
 * is called.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { type AppKey, appOf } from '../phone/app-keys';
import { openApp } from '../phone/open-app';
import { criticScore, fanRating, type Presence, plays, releasedWorks } from './figures';

/**
 * Merges one more screen into the `Screens` interface of the page module, for the Magazines row.
 * The empty tuple stands for no arguments. It affects types alone and adds nothing at run time.
 */
declare module '../../core/page' {
  interface Screens {
    openMagazineHub: [];
  }
}

interface Figure {
  text: string;
  unit: string;
  /**
   * Belongs to the figure, whereas the `id` of a `DirectoryRow` belongs to the whole row.
   */
  id?: string;
}

export interface DirectoryRow {
  name: string;
  line: string;
  /** Names its picture among the shipped ones. */
  mark: string;
  open: () => void;
  figure?: Figure;
  /**
   * Left out by apps that don't report news, so undefined means the same as false.
   */
  hasNews?: boolean;
  id?: string;
}

/** The phone's apps in the order of the directory, each with what the artist is worth there today. */
export function directory(people: Presence): DirectoryRow[] {
  const played = plays();
  // Cents are cut off, not rounded: 1234.9 becomes $1,234 where the locale groups by commas.
  const sales = `$${Math.floor(state.itunesRevenue ?? 0).toLocaleString()}`;
  const unread = state.emails.filter(({ read }) => !read).length;
  const { launched, visitors } = state.artistWebsite;
  // A count of 0 falls through to the number of issues as well, which `??` would not allow. With
  // no count and three issues, the figure is 3.
  const covers = state.magazineCovers || (state.magazineIssues?.length ?? 0);
  const chirpNews = Boolean(state.chirpNotifications || state.unreadChirps);

  return [
    app(
      'Instapic',
      'Instapic',
      'Photos and stories',
      count(people.instapic, 'followers', 'insta-followers-social'),
    ),
    {
      ...app('Chirp', 'Chirp', 'Say it in public', count(people.chirp, 'followers', 'x-followers-social')),
      hasNews: chirpNews,
    },
    app(
      'ClipTok',
      'ClipTok',
      'Clips that travel',
      count(people.cliptok, 'followers', 'tiktok-followers-social'),
    ),
    app('VidTube', 'VidTube', 'Your music videos', count(people.vidtube, 'subscribers', 'yt-subs-social')),
    app(
      'Soundify',
      'Soundify',
      'Your artist page',
      count(people.soundify, 'monthly', 'soundify-listeners-social'),
    ),
    app('Tunix', 'Tunix', 'Albums, start to finish', count(played.tunix, 'plays', 'tunix-sales-social')),
    app('iTunesStore', 'iMusic', 'Songs to own', { text: sales, unit: 'sold', id: 'itunes-sales-social' }),
    app(
      'Sound wave',
      'SoundWave',
      'Where demos travel',
      count(played.soundwave, 'streams', 'sc-plays-social'),
    ),
    app('Tixdal', 'Tixdal', 'Hi-fi that pays', {
      text: formatMoney(played.tixdalEarnings),
      unit: 'earned',
      id: 'tidal-earn-social',
    }),
    app('Pulse', 'Pulse', 'Playlists to get on', count(played.pulse, 'streams')),
    app('Zez Eziz', 'Zez Eziz', 'The critics', {
      text: String(criticScore() ?? '--'),
      unit: 'latest score',
      id: 'social-review-score',
    }),
    app('RateCritic', 'RateCritic', 'Every work, one number', count(releasedWorks(), 'rated')),
    app('VodUvozir', 'VodUvozir', 'Reviews by fans', {
      text: fanRating()?.toFixed(1) ?? '--',
      unit: 'of 5 stars',
    }),
    {
      name: 'Magazines',
      line: 'Covers and interviews',
      mark: 'magazines',
      // Magazines have no `AppKey` here, so this row is written out in full and opens a screen of
      // the page instead of going through `openApp`.
      open: () => open('openMagazineHub'),
      figure: count(covers, 'covers', 'magazine-covers-social'),
    },
    app('Rirezaz', 'Rirezaz', 'Chart statistics', count(played.everywhere, 'streams')),
    app('Forbs', 'Forbs', 'The richest in music', {
      text: formatMoney(state.netWorth),
      unit: 'net worth',
      id: 'forbs-nw-social',
    }),
    { ...app('Mail', 'Mail', 'Offers and invitations', count(unread, 'unread')), hasNews: unread > 0 },
    app(
      'ArtistWebsite',
      'Artist Website',
      'Your corner of the web',
      launched ? count(visitors, 'visitors') : { text: '--', unit: 'not online' },
    ),
    { ...app('Webpedia', 'Webpedia', 'Artist profiles and game knowledge'), id: 'social-webpedia' },
  ];
}

/**
 * The key finds the app and its picture, while the name is just what is shown. They can differ, as
 * with `iTunesStore` and iMusic, so renaming an app must leave its key alone. The `!` relies on
 * `appOf` knowing each key passed in.
 */
function app(key: AppKey, name: string, line: string, figure?: Figure): DirectoryRow {
  return { name, line, mark: appOf(key)!, open: () => void openApp(key), figure };
}

function count(amount: number, unit: string, id?: string): Figure {
  return { text: formatCompact(amount), unit, id };
}
