/*
 * Writes the sentence about a played show from lists of lines that fit it. onceIn comes first: if
 * the night is a special one, its lines are the only candidates. Otherwise lines about guests,
 * opener, city, house and review form one pool, from which freshLine takes one and worded fills
 * the gaps. Sales, review and the status of the other dates decide what fits, so they must be set
 * before storyOf is called.
 */
import { freshLine } from '../../../common/read-lately';
import { worded } from '../../../common/worded';
import { pick } from '../../../core/chance';
import { formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import type { Tour } from '../../../core/record/tour';
import { isPending, isPlayed, type TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { isSoldOut } from '../milestones';
import { covers } from '../route/route';
import { setlistOf } from '../setlist';
import { tourCountry } from '../venues/venue-catalogue';
import { HOUSE, ONCE, SHOW, SOMETIMES } from './nights.data';

/**
 * The type demands at least one line, so no group can be empty.
 */
type Lines = readonly [string, ...string[]];

/** With this many people, the audience becomes a crowd without faces. */
const MANY = 8_000;

/** One sentence about a show that was just played. It is stored with the date. */
export function storyOf(tour: Tour, stop: TourStop): string {
  const songs = setlistOf(tour, stop);
  const known = pick(bestKnown(songs));
  const opener = tour.lineup?.find((act) => act.role !== 'headline' && covers(act, stop));
  const guest = stop.guests?.[0];
  // Groups that don't apply stay in the list as falsy values and are dropped below. An earlier
  // show in this city on the same tour takes precedence over one on a past tour.
  const groups = onceIn(tour, stop) ?? [
    ...[guest && SOMETIMES.guest, opener && SOMETIMES.opener],
    ...[wasHere(tour.schedule, stop) ? SOMETIMES.again : wasHereBefore(stop) && SOMETIMES.return],
    ...ofHouse(stop),
    ofShow(stop),
  ];
  // Without a setlist, sentences that name a song don't work.
  const canSay = (line: string) => songs.length > 0 || !/\{(?:song|known)\}/.test(line);
  // Can leave nothing if there is no setlist and the lines all name songs. The story is then
  // empty.
  const [first, ...others] = groups.flatMap((lines) => lines || []).filter(canSay);
  if (!first) return '';
  return worded(freshLine(`night ${stop.id}`, [first, ...others]), {
    song: songs.at(-1)?.title ?? '',
    known: known?.title ?? '',
    city: stop.city,
    venue: stop.venue,
    people: formatNumber(count(stop.ticketsSold)),
    guest: guest?.name ?? '',
    opener: opener?.name ?? '',
  });
}

/** Picks different songs from show to show. The last song is left out, because other sentences mention it. */
const bestKnown = (songs: readonly Song[]): readonly Song[] => {
  // slice makes a copy, so sorting doesn't disturb the setlist. Of seven songs, the last is
  // dropped and the five most streamed of the other six remain. A single song is used itself.
  const others = songs.slice(0, -1).sort((one, other) => count(other.streams) - count(one.streams));
  return others.length > 0 ? others.slice(0, 5) : songs;
};

/** On a shorter tour nobody makes much of the last night. */
const LONG_TOUR = 4;

function onceIn({ schedule }: Tour, stop: TourStop): readonly Lines[] | null {
  // Leaves out the show itself, so the result doesn't depend on whether it is already marked as
  // played.
  const others = schedule.filter((date) => date !== stop);
  const before = [...others, ...state.tourHistory.flatMap((past) => past.schedule)].filter(isPlayed);
  const isAbroad = ({ countryId }: TourStop) => countryId && countryId !== tourCountry(state.country);
  // The order decides: a first show without visitors is told as an empty night, not as a first
  // one.
  if (!stop.ticketsSold) return [ONCE.nobody];
  if (before.length === 0) return [ONCE.first];
  // On a tour of four dates, the other three must have been played, with none still pending.
  if (!others.some(isPending) && others.filter(isPlayed).length >= LONG_TOUR - 1) return [ONCE.last];
  return isAbroad(stop) && !before.some(isAbroad) ? [ONCE.abroad] : null;
}

const wasHere = (dates: readonly TourStop[], stop: TourStop): boolean =>
  dates.some((date) => date !== stop && date.city === stop.city && isPlayed(date));

const wasHereBefore = (stop: TourStop): boolean =>
  state.tourHistory.some(({ schedule }) => wasHere(schedule, stop));

/**
 * A show without a review score counts as 0 and so as rough. 61 is still rough, 82 already great.
 */
function ofShow({ reviewScore = 0 }: TourStop): Lines {
  if (reviewScore >= 82) return SHOW.great;
  return reviewScore > 61 ? SHOW.good : SHOW.rough;
}

function ofHouse(stop: TourStop): readonly Lines[] {
  // A large crowd is never called thin: 9,000 people at a fillRate of 30 in 30,000 seats get only
  // the arena lines. With 700 seats, the same rate adds the thin ones.
  const { ticketsSold = 0, fillRate = 0, maxCapacity } = stop;
  const isLarge = ticketsSold >= MANY;
  if (isSoldOut(stop)) return [isLarge ? SOMETIMES.soldOutLarge : SOMETIMES.soldOutSmall, ...houseOf(stop)];
  if (fillRate < 35 && !isLarge) return [HOUSE.thin, ...houseOf(stop)];
  return fillRate < 70 && maxCapacity < MANY ? [HOUSE.half, ...houseOf(stop)] : houseOf(stop);
}

/**
 * 1,499 people still make a club night, 1,500 a hall, and 8,000 an arena.
 */
const houseOf = ({ ticketsSold = 0 }: TourStop): readonly Lines[] => [
  ticketsSold >= MANY ? HOUSE.arena : ticketsSold >= 1_500 ? HOUSE.hall : HOUSE.club,
];
