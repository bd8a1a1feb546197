/*
 * Offers ways to draw attention to songs and albums, before and after their release. Drafts for
 * snippets, dances and announcements start from the game's own defaults and get random options on
 * top, so the taps run with many combinations. An interview about a song spreads over several
 * ideas that share activeSongIntSession: one starts it, another answers a single question, and a
 * third shares it. These ideas therefore depend on what earlier taps left behind.
 */
import {
  COUNTRY_CAMPAIGN,
  runCountryPromo,
  runWorldPromo,
  WORLD_CAMPAIGN,
} from '../../src/career/reach/country-campaign';
import { MARKETS } from '../../src/career/reach/markets.data';
import { chance, pick } from '../../src/core/chance';
import type { SocialApp } from '../../src/core/record/campaigns';
import { state } from '../../src/core/state';
import { COUNTRY_DATA } from '../../src/data/countries';
import { cvtSetAlbumFocus } from '../../src/music/promotion/album-radio/focus';
import { ANNOUNCEMENT, launchAlbumAnnouncement } from '../../src/music/promotion/announcement/announce-album';
import { newAnnouncement } from '../../src/music/promotion/announcement/draft';
import {
  DIFFICULTIES,
  dancePrice,
  launchDanceChallenge,
  newDance,
  SEEDS,
} from '../../src/music/promotion/campaigns/dance';
import {
  HOOKS,
  LENGTHS,
  launchSnippetCampaign,
  newSnippet,
  SNIPPET,
  VISUALS,
} from '../../src/music/promotion/campaigns/snippet';
import {
  activeSongIntSession,
  answerSongPromo,
  interviewPrice,
  shareSongInterview,
  startSongPromoInterview,
} from '../../src/music/promotion/interview/interview';
import { executeUnreleasedPromo, PAID_PROMOS } from '../../src/music/promotion/paid-promo';
import {
  albumPresavesCampaign,
  albumPressRun,
  albumTeaseTracklist,
  PRESS_RUN,
} from '../../src/music/promotion/rollout/before-release';
import { leakSnippet, SNIPPET_LEAK } from '../../src/music/promotion/teaser/leak-snippet';
import { postTeaser, TEASER_PRICE, teaserText } from '../../src/music/promotion/teaser/teaser';
import { PRESAVE_CAMPAIGN } from '../../src/music/release/album/pre-saves';
import { REGIONAL_PROMO, runRegionalPromo } from '../../src/world/charts/regional-promo';
import { albumAhead, albumThatIsOut, anySong, type Ideas, songInVault } from './choice';

const keysOf = <Key extends string>(table: Record<Key, unknown>) => Object.keys(table) as Key[];
const APPS: readonly SocialApp[] = ['cliptok', 'instapic', 'chirp'];
/**
 * Each app is kept on its own roll, so the list holds about two of the three on average. About 3
 * times in 100 (0.3 × 0.3 × 0.3) it is empty, and callers pass that on as it is.
 */
const someApps = () => APPS.filter(() => chance(0.7));

export const forSongs: Ideas = {
  'be heard in a country': () => {
    const country = pick(Object.keys(COUNTRY_DATA))!;
    // Without isOnce a second tap may be charged again. For two accepted taps, take allows
    // nothing, the price once or the price twice.
    return { on: country, price: REGIONAL_PROMO, tap: () => runRegionalPromo(country) };
  },
  'buy promotion for a song': () => {
    // Released and unreleased songs are both drawn, and the kind is drawn without regard to which
    // it is. If the rule refuses the pair, take expects that no money has moved.
    const song = anySong();
    const kind = pick(keysOf(PAID_PROMOS))!;
    const { price } = PAID_PROMOS[kind];
    return song && { on: `${song.title}, ${kind}`, price, tap: () => executeUnreleasedPromo(song.id, kind) };
  },
  'tease a song on Chirp': () => {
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
    // The price depends on the song, so it is worked out only after the check for one. The tap
    // just opens the interview; the answers come from the next idea.
    return { on: song.title, price: interviewPrice(song), tap: () => startSongPromoInterview(song) };
  },
  'answer in an interview about a song': () => {
    // Without a session the empty object leaves both names undefined, and the index falls back to
    // 0. An index past the last question gives undefined as well, so nothing is offered in either
    // case.
    const { questions, qIndex } = activeSongIntSession.value ?? {};
    const question = questions?.[qIndex ?? 0];
    // One tap answers one question, unlike the press interviews, which run to their end in one
    // tap. Undefined is drawn along with the real answers.
    return (
      question && { on: question.tag, tap: () => answerSongPromo(pick([...question.answers, undefined])) }
    );
  },
  'share an interview about a song': () => {
    // This only asks that a session exists. The song is drawn afresh and need not be the one that
    // the interview is about.
    const song = activeSongIntSession.value && anySong();
    return song && { on: song.title, tap: () => shareSongInterview(song) };
  },
  'post a snippet': () => {
    const song = songInVault();
    if (!song) return;
    // The defaults come first, so that the drawn options replace them. Put last, the spread would
    // undo any draw whose field the defaults also hold.
    const snippet = {
      ...newSnippet(song),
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
    // The seed is drawn on its own because it sets the price as well; the difficulty does not
    // enter into dancePrice.
    const dance = { ...newDance(song), seed, difficulty: pick(keysOf(DIFFICULTIES))! };
    const tap = () => launchDanceChallenge(dance);
    return { on: song.title, price: dancePrice(seed), isOnce: true, tap };
  },
  'campaign in a country': () => {
    const { name } = pick(MARKETS)!;
    return { on: name, price: COUNTRY_CAMPAIGN, tap: () => runCountryPromo(name) };
  },
  'campaign in every market': () => ({ on: 'everywhere', price: WORLD_CAMPAIGN, tap: runWorldPromo }),
};

export const forAlbums: Ideas = {
  'announce an album': () => {
    const album = albumAhead();
    if (!album) return;
    // The draft is built once, outside the tap, so a double tap launches the same announcement
    // with the same apps.
    const draft = { ...newAnnouncement(album), apps: someApps() };
    const tap = () => launchAlbumAnnouncement(draft, async () => 'data:image/png;base64,');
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
    // Only songs that belong to this album count. An album without songs leaves pick nothing to
    // draw, and the idea falls away.
    const song = album && pick(state.songs.filter(({ project }) => project === album.id));
    return song && { on: song.title, tap: () => cvtSetAlbumFocus(album.id, song.id) };
  },
};
