import { trimNews } from '../../../common/news';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { MerchItem } from '../../../core/record/catalogue';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { Tour, TourHistoryEntry } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { SOUNDIFY_PLAYLISTS } from '../../../data/soundify-playlists.data';
import { artistName, fileStory, inTurn, type Report } from './file-story';
import {
  FEATURE,
  FEATURE_CAVEATS,
  MERCH,
  MERCH_CAVEATS,
  PLAYLIST,
  PLAYLIST_CAVEATS,
  TOUR_ACTIVE,
  TOUR_CANCELLED,
  TOUR_DONE,
  VIDEO,
} from './report-texts.data';

const LIMIT = 200;

/** Reports every event of the career that the news have not had yet, each once ever. True when there were any. */
export function capturePlayerStories(): boolean {
  const before = state.news[0];
  reportVideos();
  reportMerch();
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
    once(`video:${id}`, () => {
      const facts = { name: artistName(), video: `“${title}”`, views: formatCompact(count(views)) };
      return {
        headline: `${facts.name}: ${facts.video} joins the video catalogue`,
        body: (turn) => inTurn(VIDEO, turn)(facts),
        source: 'Video Report',
        refId: songId ?? undefined,
        coverArt: thumbnail || cover,
        facts: { video: title, views: count(views) },
      };
    });
  }
}

function reportMerch(): void {
  for (const item of state.merch) {
    if (!item.name) continue;
    once(`merch:${item.id}`, () => {
      const facts = { name: artistName(), item: item.name, terms: termsOf(item) };
      return {
        headline: `${facts.name}: ${item.name} in the merch store`,
        body: (turn) => `${inTurn(MERCH, turn)(facts)} ${inTurn(MERCH_CAVEATS, turn)()}`,
        source: 'Merch Report',
        coverArt: item.designImg || item.labelImage,
        facts: { merch: item.name, revenue: count(item.revenue) },
      };
    });
  }
}

const termsOf = ({ status, price }: MerchItem): string =>
  (status === 'preorder' ? ' for preorder' : '') + (price ? ` at $${price}` : '');

function reportPlaylists(song: Song): void {
  for (const id of song.playlists) {
    const placement = song.playlistPlacements[id];
    if (placement?.pendingRelease) continue;
    // As the review of its first week will write it down.
    const added = placement?.addedWeek ?? song.playlistAddedWeek ?? song.releasedWeek ?? 'first';
    once(`playlist:${song.id}:${id}:${added}`, () => {
      const playlist = SOUNDIFY_PLAYLISTS.find((each) => each.id === id)?.name ?? id;
      const facts = { name: artistName(), title: `“${song.title}”`, playlist };
      return {
        headline: `${facts.title} is on ${playlist}`,
        body: (turn) => `${inTurn(PLAYLIST, turn)(facts)} ${inTurn(PLAYLIST_CAVEATS, turn)()}`,
        source: 'Playlist Report',
        refId: song.id,
        facts: { title: song.title, playlist },
      };
    });
  }
}

function reportGuests(song: Song): void {
  const guests = guestsOf(song);
  if (!guests) return;
  once(`feature:${song.id}`, () => {
    const facts = { name: artistName(), title: `“${song.title}”`, guests };
    return {
      headline: `${facts.name} teams up with ${guests} on ${facts.title}`,
      body: (turn) => `${inTurn(FEATURE, turn)(facts)} ${inTurn(FEATURE_CAVEATS, turn)()}`,
      source: 'Collaboration Report',
      refId: song.id,
      facts: { title: song.title, collaborators: guests },
    };
  });
}

function guestsOf({ collabs, collabArtist }: Song): string {
  const names = [...collabs.map(({ name }) => name), collabArtist?.name].filter(Boolean);
  return [...new Set(names)].join(', ');
}

function reportTours(): void {
  const { tour, tourHistory } = state;
  if (tour.active && tour.name) reportActiveTour({ ...tour, name: tour.name });
  for (const past of tourHistory) if (past.name) reportPastTour({ ...past, name: past.name });
}

function reportActiveTour({ id, tourId, name, schedule = [], cover }: Tour & { name: string }): void {
  once(`tour:${id || tourId || name}:active`, () => ({
    headline: `${artistName()}: ${name} is active`,
    body: (turn) => inTurn(TOUR_ACTIVE, turn)({ tour: name, stops: stops(schedule.length) }),
    source: 'Tour Report',
    coverArt: cover,
    facts: { tour: name, scheduledStops: schedule.length },
  }));
}

function reportPastTour({ id, name, year, cancelled, ...past }: TourHistoryEntry & { name: string }): void {
  const played = count(past.cities);
  const revenue = count(past.earnings);
  once(`tour:${id || name}:${year}:${cancelled ? 'cancelled' : 'completed'}`, () => ({
    headline: `${artistName()}: ${name} ${cancelled ? 'ends early' : 'wraps up'}`,
    body: (turn) => {
      const facts = { tour: name, stops: stops(played), earnings: formatCompact(revenue) };
      return inTurn(cancelled ? TOUR_CANCELLED : TOUR_DONE, turn)(facts);
    },
    source: 'Tour Report',
    coverArt: past.cover,
    facts: { tour: name, shows: played, revenue },
  }));
}

const stops = (number: number): string => `${number} ${number === 1 ? 'stop' : 'stops'}`;
