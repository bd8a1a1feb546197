import { isGuestVerse } from '../../../common/credits';
import { trimNews } from '../../../common/news';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { MerchItem } from '../../../core/record/merch';
import type { TourHistoryEntry } from '../../../core/record/past-tour';
import type { Song } from '../../../core/record/song';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { SOUNDIFY_PLAYLISTS } from '../../../data/soundify-playlists.data';
import { showsOf } from '../../../live/tours/milestones';
import { partnersOf } from '../../../music/catalog/discography/collaborations';
import { artistName, fileStory, inTurn, nextTurn, type Report } from './file-story';
import { FIRST_FILM, VOICE_ROLE } from './film-stories.data';
import {
  BUSINESS,
  FEATURE,
  FILM,
  GUEST_VERSE,
  MERCH,
  NEW_VIDEO,
  OWN_LABEL,
  TOUR_ACTIVE,
  TOUR_ANNOUNCED,
  TOUR_CALLED_OFF,
  TOUR_CANCELLED,
  TOUR_DONE,
  VIDEO,
} from './player-stories.data';
import { ANY_PLAYLIST, PLAYLIST_HEADLINES, PLAYLIST_LEADS } from './playlist-stories.data';

const LIMIT = 200;

/** Reports all events of the career that the news haven't reported yet, each once. Returns true if there were any. */
export function capturePlayerStories(): boolean {
  const before = state.news[0];
  reportVideos();
  reportFilms();
  reportMerch();
  reportBusinesses();
  for (const song of state.songs) {
    if (!isReleased(song)) continue;
    reportPlaylists(song);
    reportGuests(song);
  }
  reportTours();
  trimNews(LIMIT);
  return state.news[0] !== before;
}

function once(key: string, report: () => Omit<Report, 'isPlayer'>): void {
  if (state._careerNewsFlags[key]) return;
  state._careerNewsFlags[key] = true;
  fileStory({ ...report(), isPlayer: true });
}

function reportVideos(): void {
  for (const { id, title, status, views, songId, thumbnail, cover } of state.videos) {
    if (!title || status === 'draft' || status === 'unreleased') continue;
    once(`video:${id}`, () => ({
      kind: count(views) > 0 ? 'video' : 'new video',
      wordings: count(views) > 0 ? VIDEO : NEW_VIDEO,
      words: { artist: artistName(), video: title, views: formatCompact(count(views)) },
      source: 'Video Report',
      refId: songId ?? undefined,
      coverArt: thumbnail || cover,
      facts: { video: title, views: count(views) },
    }));
  }
}

function reportFilms(): void {
  const isSinger = state.songs.some(isReleased);
  for (const { id, title, poster, boxOffice, criticScore, roleType } of state.movies) {
    const isFirst = isSinger && id === state.movies.at(-1)!.id;
    const [kind, wordings] =
      roleType === 'voice'
        ? ['voice role', VOICE_ROLE]
        : isFirst
          ? ['first film', FIRST_FILM]
          : ['film', FILM];
    once(`film:${id}`, () => ({
      kind,
      wordings,
      words: { artist: artistName(), film: title, critics: criticScore },
      source: 'Film Report',
      coverArt: poster,
      facts: { film: title, ...(boxOffice > 0 && { boxOffice }) },
    }));
  }
}

function reportMerch(): void {
  for (const item of state.merch) {
    if (!item.name) continue;
    once(`merch:${item.id}`, () => ({
      kind: 'merch',
      wordings: MERCH,
      words: { artist: artistName(), item: item.name, terms: termsOf(item) },
      source: 'Merch Report',
      coverArt: item.designImg || item.labelImage || printOn(item),
      facts: { merch: item.name, revenue: count(item.revenue) },
    }));
  }
}

function reportBusinesses(): void {
  for (const { id, name } of state.investments) {
    once(`business:${id}`, () => ({
      kind: 'business',
      wordings: BUSINESS,
      words: { artist: artistName(), business: name },
      source: 'Business Report',
      facts: {},
    }));
  }
  const { ownedLabel } = state;
  if (!ownedLabel) return;
  once(`label:${ownedLabel.foundedWeek}`, () => ({
    kind: 'own label',
    wordings: OWN_LABEL,
    words: { artist: artistName(), label: ownedLabel.name },
    source: 'Business Report',
    coverArt: ownedLabel.logoImage ?? undefined,
    facts: {},
  }));
}

/** The picture on the front of a product. */
const printOn = ({ graphics = [] }: MerchItem) => graphics.find(({ kind }) => kind === 'image')?.ref;

const termsOf = ({ status, price }: MerchItem): string =>
  (status === 'preorder' ? ' for preorder' : '') + (price ? ` at $${price}` : '');

function reportPlaylists(song: Song): void {
  for (const id of song.playlists) {
    const placement = song.playlistPlacements[id];
    if (placement?.pendingRelease) continue;
    // The same week that the review of the first week uses, or the entry would be reported twice.
    const added = placement?.addedWeek ?? song.playlistAddedWeek ?? song.releasedWeek ?? 'first';
    once(`playlist:${song.id}:${id}:${added}`, () => {
      const playlist = SOUNDIFY_PLAYLISTS.find((each) => each.id === id)?.name ?? id;
      const headline = inTurn(PLAYLIST_HEADLINES, nextTurn('playlist'));
      return {
        kind: `playlist ${id}`,
        wordings: (PLAYLIST_LEADS[id] ?? ANY_PLAYLIST).map((lead) => [headline, lead] as const),
        words: { artist: artistName(), title: song.title, playlist },
        source: 'Playlist Report',
        refId: song.id,
        facts: { title: song.title, playlist },
      };
    });
  }
}

function reportGuests(song: Song): void {
  const others = partnersOf(song);
  if (!others) return;
  const isGuest = isGuestVerse(song);
  once(`feature:${song.id}`, () => ({
    kind: isGuest ? 'guest verse' : 'feature',
    wordings: isGuest ? GUEST_VERSE : FEATURE,
    words: { artist: artistName(), title: song.title, guests: others, host: others },
    source: 'Collaboration Report',
    refId: song.id,
    facts: { title: song.title, collaborators: others },
  }));
}

function reportTours(): void {
  const { tour, tourHistory } = state;
  if (tour.active && tour.name) reportActiveTour({ ...tour, name: tour.name });
  for (const past of tourHistory) if (past.name) reportPastTour({ ...past, name: past.name });
}

function reportActiveTour({ id, tourId, name, phase, schedule = [], cover }: Tour & { name: string }): void {
  once(`tour:${id || tourId || name}:active`, () => ({
    kind: 'tour',
    wordings: phase === 'selling' ? TOUR_ANNOUNCED : TOUR_ACTIVE,
    words: { artist: artistName(), tour: name, stops: stops(schedule.length) },
    source: 'Tour Report',
    coverArt: cover,
    facts: { tour: name, scheduledStops: schedule.length },
  }));
}

function reportPastTour({ id, name, year, cancelled, ...past }: TourHistoryEntry & { name: string }): void {
  const played = showsOf(past.schedule ?? [], past.cities);
  const revenue = count(past.earnings);
  const end = cancelled ? 'cancelled' : 'completed';
  once(`tour:${id || name}:${year}:${end}`, () => ({
    kind: `tour ${end}`,
    wordings: played === 0 ? TOUR_CALLED_OFF : cancelled ? TOUR_CANCELLED : TOUR_DONE,
    words: {
      artist: artistName(),
      tour: name,
      stops: stops(played),
      earnings: `$${formatCompact(revenue)}`,
    },
    source: 'Tour Report',
    coverArt: past.cover,
    facts: { tour: name, shows: played, revenue },
  }));
}

const stops = (number: number): string => `${number} ${number === 1 ? 'stop' : 'stops'}`;
