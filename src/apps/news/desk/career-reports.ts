/*
 * Writes news stories about the player's own career by comparing the saved state with a record of
 * what was already reported. Each reporter walks one part of the state, builds a key for every
 * event and hands it to once, which prints the story only if the key is new. The whole state can
 * therefore be scanned again at any time. Events that aren't ready are skipped before their key is
 * set, so a later scan still picks them up.
 */
import { printStory, trimNews } from '../../../common/news';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { MerchItem } from '../../../core/record/merch';
import type { TourHistoryEntry } from '../../../core/record/past-tour';
import type { NewsItem } from '../../../core/record/press';
import type { Song } from '../../../core/record/song';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { SOUNDIFY_PLAYLISTS } from '../../../data/soundify-playlists.data';
import { sentence } from '../../../i18n/sentence';
import { showsOf } from '../../../live/tours/milestones';

const LIMIT = 200;

/**
 * An empty name counts as missing too.
 */
export const artistName = (): string => state.name || 'You';

/** Reports all events of the career that the news haven't reported yet, each once. Returns true if there were any. */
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
  // Compares the first story by identity, which relies on new stories going in at the front and on
  // trimming leaving that one in place.
  return state.news[0] !== before;
}

/**
 * The report is a function so that its text is built only for a new key, with the figures of that
 * moment. Later changes to views or revenue don't alter the story. The keys stay in the state, so
 * a changed key format would make old events count as new and print them again.
 */
function once(key: string, report: () => Omit<NewsItem, 'id' | 'week' | 'isPlayer'>): void {
  if (state._careerNewsFlags[key]) return;
  state._careerNewsFlags[key] = true;
  printStory({ ...report(), isPlayer: true });
}

function reportVideos(): void {
  for (const { id, title, status, views, songId, thumbnail, cover } of state.videos) {
    if (!title || status === 'draft' || status === 'unreleased') continue;
    once(`video:${id}`, () => ({
      headline: sentence`${artistName()}: “${title}” joins the video catalogue`,
      body: sentence`The video catalogue includes “${title}”. Views at the time of this report: ${formatCompact(count(views))}.`,
      source: 'Video Report',
      refId: songId ?? undefined,
      coverArt: thumbnail || cover,
      facts: { video: title, views: count(views) },
    }));
  }
}

function reportMerch(): void {
  for (const item of state.merch) {
    if (!item.name) continue;
    once(`merch:${item.id}`, () => ({
      headline: sentence`${artistName()}: ${item.name} in the merch store`,
      body: `${offerOf(item)} This is a catalogue report, not an assumed sell-out.`,
      source: 'Merch Report',
      coverArt: item.designImg || item.labelImage || printOn(item),
      facts: { merch: item.name, revenue: count(item.revenue) },
    }));
  }
}

/**
 * A price of 0 is treated like a missing one and left out. In “$${price}” the first dollar sign is
 * printed: 25 gives “$25”.
 */
function offerOf({ name, status, price }: MerchItem): string {
  if (status === 'preorder') {
    return price
      ? sentence`The store lists ${name} for preorder at $${price}.`
      : sentence`The store lists ${name} for preorder.`;
  }
  return price ? sentence`The store lists ${name} at $${price}.` : sentence`The store lists ${name}.`;
}

/** The picture on the front of a product. */
const printOn = ({ graphics = [] }: MerchItem) => graphics.find(({ kind }) => kind === 'image')?.ref;

function reportPlaylists(song: Song): void {
  const { id: refId, title } = song;
  for (const id of song.playlists) {
    const placement = song.playlistPlacements[id];
    if (placement?.pendingRelease) continue;
    // The same week that the review of the first week uses, or the entry would be reported twice.
    const added = placement?.addedWeek ?? song.playlistAddedWeek ?? song.releasedWeek ?? 'first';
    // The week is part of the key, so a song that returns to a playlist in another week is
    // reported again.
    once(`playlist:${refId}:${id}:${added}`, () => {
      // A playlist that isn't in the data is named by its id.
      const playlist = SOUNDIFY_PLAYLISTS.find((each) => each.id === id)?.name ?? id;
      return {
        headline: sentence`“${title}” is on ${playlist}`,
        body: sentence`${artistName()}'s released track has a recorded placement on ${playlist}. A placement does not imply a guaranteed chart result.`,
        source: 'Playlist Report',
        refId,
        facts: { title, playlist },
      };
    });
  }
}

function reportGuests(song: Song): void {
  const { id, title, collabs, collabArtist } = song;
  if (collabs.length === 0 && !collabArtist) return;
  const names = [...collabs.map(({ name }) => name), collabArtist?.name];
  // Drops missing names and repeats, keeping the first of each: A and B as collabs with B as
  // collabArtist give “A, B”.
  const collaborators = [...new Set(names.filter(Boolean))].join(', ');
  if (!collaborators) return;
  once(`feature:${id}`, () => ({
    headline: sentence`${artistName()} teams up with ${collaborators} on “${title}”`,
    body: sentence`The released track credits ${collaborators}. This report reflects saved release credits, not a rumoured future collaboration.`,
    source: 'Collaboration Report',
    refId: id,
    facts: { title, collaborators },
  }));
}

function reportTours(): void {
  const { tour, tourHistory } = state;
  // The name is set again because the check narrows only tour.name, not the type of the whole
  // tour.
  if (tour.active && tour.name) reportActiveTour({ ...tour, name: tour.name });
  for (const past of tourHistory) if (past.name) reportPastTour({ ...past, name: past.name });
}

function reportActiveTour({ id, tourId, name, schedule = [], cover }: Tour & { name: string }): void {
  // The ending keeps this key apart from that of the finished tour, so a tour can have one story
  // while it runs and another when it is over.
  once(`tour:${id || tourId || name}:active`, () => ({
    headline: sentence`${artistName()}: ${name} is active`,
    body: sentence`${name} is recorded as an active tour. Stops on its schedule: ${schedule.length}. Scheduled stops are not reported as completed performances.`,
    source: 'Tour Report',
    coverArt: cover,
    facts: { tour: name, scheduledStops: schedule.length },
  }));
}

function reportPastTour({ id, name, year, cancelled, ...past }: TourHistoryEntry & { name: string }): void {
  const shows = showsOf(past.schedule ?? [], past.cities);
  const revenue = count(past.earnings);
  // Without an id the name stands in, and the year then separates tours that share a name.
  once(`tour:${id || name}:${year}:${cancelled ? 'cancelled' : 'completed'}`, () => {
    const record = sentence`The saved tour history records stops: ${shows}, and $${formatCompact(revenue)} in tour earnings.`;
    return {
      headline: cancelled
        ? sentence`${artistName()}: ${name} ends early`
        : sentence`${artistName()}: ${name} wraps up`,
      body: cancelled ? `${record} The tour was cancelled before its planned completion.` : record,
      source: 'Tour Report',
      coverArt: past.cover,
      facts: { tour: name, shows, revenue },
    };
  });
}
