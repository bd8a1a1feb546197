/*
 * Offers the ways to promote music as a table of random choices for testing code. Each entry is a
 * function that draws a song, an album, a station or a country and returns what it acts on, its
 * price if it names one, and a `tap` that carries it out. The launch or payment itself waits
 * inside `tap`, so an offer can be looked at without being taken. Where an entry needs a song,
 * album or question and finds none, it gives back nothing instead of an offer.
 */
import {
  albumAhead,
  albumThatIsOut,
  anyAlbum,
  anySong,
  type Ideas,
  songInVault,
} from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { RADIO_STATIONS } from '../../data/radio-stations';
import { REGIONAL_PROMO, runRegionalPromo } from '../../world/charts/regional-promo';
import { PRESAVE_CAMPAIGN } from '../release/album/pre-saves';
import { cvtSetAlbumFocus } from './album-radio/focus';
import { ANNOUNCEMENT, launchAlbumAnnouncement } from './announcement/announce-album';
import { newAnnouncement } from './announcement/draft';
import { DIFFICULTIES, dancePrice, launchDanceChallenge, newDance, SEEDS } from './campaigns/dance';
import { HOOKS, LENGTHS, launchSnippetCampaign, newSnippet, SNIPPET, VISUALS } from './campaigns/snippet';
import {
  activeSongIntSession,
  answerSongPromo,
  interviewPrice,
  shareSongInterview,
  startSongPromoInterview,
} from './interview/interview';
import { executeUnreleasedPromo, PAID_PROMOS } from './paid-promo';
import { songsFor } from './radio/on-air';
import { cvtPitchSpecificAlbumTrack, hearing } from './radio/pitch';
import type { SocialApp } from './record';
import { confirmAlbumMovie, FILM } from './rollout/album-film';
import {
  albumPresavesCampaign,
  albumPressRun,
  albumTeaseTracklist,
  PRESS_RUN,
} from './rollout/before-release';
import { confirmListeningParty, PARTY } from './rollout/listening-party';
import { leakSnippet, SNIPPET_LEAK } from './teaser/leak-snippet';
import { postTeaser, TEASER_PRICE, teaserText } from './teaser/teaser';

/**
 * `Object.keys` is typed as plain strings. The cast restores the table's own key type, so that a
 * picked key can index the table again, as in `PAID_PROMOS[kind]`.
 */
const keysOf = <Key extends string>(table: Record<Key, unknown>) => Object.keys(table) as Key[];

const APPS: readonly SocialApp[] = ['cliptok', 'instapic', 'chirp'];

/**
 * Each app is drawn on its own with a chance of 0.7, so the list holds about two of the three on
 * average. It is empty in 0.3 × 0.3 × 0.3, or 2.7%, of draws, so campaigns also get tried without
 * an app.
 */
const someApps = () => APPS.filter(() => chance(0.7));

/**
 * The `!` relies on the station table having at least one entry.
 */
const anyStation = () => pick(RADIO_STATIONS)!;

export const choices: Ideas = {
  'be heard in a country': () => {
    const country = pick(Object.keys(COUNTRY_DATA))!;
    return { on: country, price: REGIONAL_PROMO, tap: () => runRegionalPromo(country) };
  },
  'buy promotion for a song': () => {
    // The song may be missing, yet the kind and its price are drawn anyway. The `song &&` at the
    // end is what withholds the offer.
    const song = anySong();
    const kind = pick(keysOf(PAID_PROMOS))!;
    const { price } = PAID_PROMOS[kind];
    return song && { on: `${song.title}, ${kind}`, price, tap: () => executeUnreleasedPromo(song.id, kind) };
  },
  'tease a song on Chirp': () => {
    // The text is made inside `tap`, so it is written when the teaser is posted and not when the
    // offer is drawn.
    const song = songInVault();
    return song && { on: song.title, price: TEASER_PRICE, tap: () => postTeaser(song, teaserText(song)) };
  },
  'let a snippet leak': () => {
    const song = songInVault();
    return song && { on: song.title, price: SNIPPET_LEAK, tap: () => leakSnippet(song) };
  },
  'give an interview about a song': () => {
    const song = anySong();
    if (!song) return;
    return { on: song.title, price: interviewPrice(song), tap: () => startSongPromoInterview(song) };
  },
  'answer in an interview about a song': () => {
    // Without an interview the `{}` leaves both fields undefined. After the last answer `qIndex`
    // equals the number of questions, so the lookup finds nothing. Either way there is no offer.
    const { questions, qIndex } = activeSongIntSession.value ?? {};
    const question = questions?.[qIndex ?? 0];
    // The added `undefined` stands for passing on the question, which `answerSongPromo` accepts as
    // no answer.
    return (
      question && { on: question.tag, tap: () => answerSongPromo(pick([...question.answers, undefined])) }
    );
  },
  'share an interview about a song': () => {
    // The session stays set after the last answer, so sharing is still on offer once the interview
    // is over.
    const song = activeSongIntSession.value && anySong();
    return song && { on: song.title, tap: () => shareSongInterview(song) };
  },
  'post a snippet': () => {
    const song = songInVault();
    if (!song) return;
    // The spread has to come first: it fills in the whole snippet, and the random fields after it
    // replace its defaults.
    const snippet = {
      ...newSnippet(song),
      cover: picture(),
      hook: pick(keysOf(HOOKS))!,
      visual: pick(keysOf(VISUALS))!,
      length: pick(LENGTHS),
      apps: someApps(),
    };
    return { on: song.title, price: SNIPPET, tap: () => launchSnippetCampaign(snippet) };
  },
  'start a dance challenge': () => {
    const song = anySong();
    if (!song) return;
    const seed = pick(keysOf(SEEDS))!;
    // The seed is drawn beforehand because `dancePrice` must be asked about the same seed that the
    // dance carries.
    const dance = { ...newDance(song), seed, difficulty: pick(keysOf(DIFFICULTIES))! };
    const tap = () => launchDanceChallenge(dance);
    return { on: song.title, price: dancePrice(seed), isOnce: true, tap };
  },
  'announce an album': () => {
    const album = albumAhead();
    if (!album) return;
    const draft = { ...newAnnouncement(album), apps: someApps() };
    // The second argument is a function that promises a picture. Here it answers with one from the
    // testing code.
    const tap = () => launchAlbumAnnouncement(draft, async () => picture());
    return { on: album.title, price: ANNOUNCEMENT, isOnce: true, tap };
  },
  'tease a tracklist': () => {
    const album = albumAhead();
    return album && { on: album.title, tap: () => albumTeaseTracklist(album.id) };
  },
  'go on a press run': () => {
    const album = albumAhead();
    return album && { on: album.title, price: PRESS_RUN, tap: () => albumPressRun(album.id) };
  },
  'start a pre-save campaign': () => {
    const album = albumAhead();
    if (!album) return;
    const tap = () => albumPresavesCampaign(album.id);
    return { on: album.title, price: PRESAVE_CAMPAIGN, isOnce: true, tap };
  },
  'choose a focus track': () => {
    const album = albumThatIsOut();
    // An album may have no songs in the list, in which case the `song &&` below drops the offer.
    const song = album && pick(state.songs.filter(({ project }) => project === album.id));
    return song && { on: song.title, tap: () => cvtSetAlbumFocus(album.id, song.id) };
  },
  'hold a listening party': () => {
    const album = anyAlbum();
    if (!album) return;
    const tap = () => confirmListeningParty(album.id);
    return { on: album.title, price: PARTY, isOnce: true, tap };
  },
  'film an album': () => {
    const album = anyAlbum();
    if (!album) return;
    const tap = () => confirmAlbumMovie(album.id);
    return { on: album.title, price: FILM, isOnce: true, tap };
  },
  'pitch a track of an album': () => {
    const station = anyStation();
    // Songs whose project is null belong to no album, so they are left out before the draw. The
    // station is chosen first, because both the songs and the price depend on it.
    const song = pick(songsFor(station).filter(({ project }) => project !== null));
    if (!song) return;
    const tap = () => cvtPitchSpecificAlbumTrack(station.id, song.id);
    return { on: `${song.title}, ${station.name}`, price: hearing(station), isOnce: true, tap };
  },
};
