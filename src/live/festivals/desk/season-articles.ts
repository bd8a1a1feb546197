/*
 * Files the news that a festival makes through its season: applications opening, the lineup,
 * single bookings, the preview and a schedule clash. Each function reads the festival's facts from
 * factsOf, chooses wordings and passes the story to fesFile, which adds the week and the magazine.
 * None of them sets `aboutPlayer`, even where the text mentions the player, so these articles are
 * stored as general news. The acts come from factsOf without the player and with the biggest
 * first, and several texts rely on that order.
 */
import { listed } from '../../../core/format';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { fesDecisionWeek } from '../calendar';
import type { Festival } from '../catalogue.data';
import { fesEntry, isBooked } from '../record';
import { _fesPick, _fesSeed } from '../seeds';
import { factsOf, fesFile, oneOf } from './file-article';

/** Articles about a festival in general, with or without the player. */

export function fesNewsOpen(festival: Festival, odds: number): void {
  const { name, city, venue, blurb } = festival;
  const { year, edition, dates, isFirst } = factsOf(festival);
  const decision = fesDecisionWeek(festival);
  // This reads the name directly because `me` from factsOf would turn an empty name into "The
  // artist". Here the text speaks to the reader instead: "your application".
  const whose = state.name ? `${state.name}’s` : 'your';
  // The limits are tried from the top and each belongs to the better rating. Odds of 52 miss 70
  // but reach 45, so they read "competitive", while 24 reaches none and reads "unlikely".
  const rating = odds >= 70 ? 'strong' : odds >= 45 ? 'competitive' : odds >= 25 ? 'a long shot' : 'unlikely';
  // With no tone given, fesFile uses the trade magazine. A first edition has its own paragraph
  // because the other wordings speak of a return, which would be untrue for it.
  fesFile(festival, {
    kind: 'open',
    headline: _fesPick(
      [
        `${name} Opens ${year} Applications`,
        `Submissions Live for ${name} ${year}`,
        `${name} Calls for ${year} Lineup`,
      ],
      state.week,
    ),
    standfirst: `Applications open · ${city} · ${dates}`,
    blocks: [
      {
        p: isFirst
          ? `${name} is taking submissions for ${year}. It is the 1st edition: ${venue} in ${city} has never seen one.`
          : oneOf(
              festival,
              `The booking window for ${name} ${year} is open. The festival returns to ${venue} in ${city} for its ${edition} edition.`,
              `${name} is taking submissions for ${year}. Its ${edition} edition goes back to where it belongs: ${venue}, ${city}.`,
              `The forms are online: ${name} is choosing the acts for ${year}, its ${edition} edition at ${venue} in ${city}.`,
            ),
      },
      { p: blurb },
      { h: 'When is the bill confirmed?' },
      {
        p: `Organisers confirm the lineup in week ${decision}, four weeks before gates open. Nothing is announced before then.`,
      },
      {
        p: oneOf(
          festival,
          `On current standing, ${whose} application would be rated ${rating}.`,
          `Bookers we asked about ${whose} application rate it ${rating}, as things stand.`,
          `If ${whose} application went in today, bookers would call it ${rating}.`,
        ),
      },
    ],
  });
}

export function fesNewsLineup(festival: Festival): void {
  // `capacity` is the raw number, for comparisons. `cap` from factsOf is the same figure formatted
  // as text, for sentences.
  const { name, venue, city, cap: capacity, eventWeek } = festival;
  const { year, since, edition, dates, when, cap, acts } = factsOf(festival);
  // An empty bill files nothing. Without this, the headline and the headliner sentence would have
  // no names to print.
  if (acts.length === 0) return;
  // The first three acts are the headliners, so the main stage gets the fourth to the sixth: of
  // eight acts, the last two go unmentioned. The leading space belongs to this sentence, so that a
  // short bill leaves no stray space behind the headliners.
  const mainStage = acts.length > 3 ? ` ${acts.slice(3, 6).join(', ')} fill out the main stage.` : '';
  // The 3 added to the week, like the 7 and 11 further down, shifts the choice of headline, so
  // that different kinds of article from the same week don't all choose by the same number.
  fesFile(festival, {
    kind: 'lineup',
    headline: _fesPick(
      [
        `${name} ${year} Lineup Revealed`,
        `${acts[0]} to Headline ${name} ${year}`,
        `Here Is Who Is Playing ${name} ${year}`,
      ],
      state.week + 3,
    ),
    standfirst: `Lineup confirmed · ${venue}, ${city} · ${dates}`,
    blocks: [
      {
        p: oneOf(
          festival,
          `${name} has confirmed the bill for its ${edition} edition, which takes place ${when} at ${venue} in ${city}.`,
          `The poster is out. ${name} has named the acts for its ${edition} edition, ${when} at ${venue} in ${city}.`,
          `No more rumors. ${name} has confirmed who is coming to ${venue} in ${city} for the ${edition} edition ${when}.`,
        ),
      },
      { h: 'Who is performing?' },
      { p: `Headline duties fall to ${listed(acts.slice(0, 3))}.${mainStage}` },
      { h: 'How big is it?' },
      {
        p: `${venue} holds around ${cap} a day across the weekend. ${remarkOn(capacity, year - since)}`,
      },
      { p: `Gates open in week ${eventWeek}.` },
    ],
  });
}

/**
 * Comments on the size first and on the age only for sites in between. `age` is the number of
 * years since the first edition, so it is 0 in the first year.
 */
function remarkOn(capacity: number, age: number): string {
  if (capacity >= 100_000) return 'That is one of the largest capacities on the circuit.';
  if (capacity <= 10_000) return 'It is a small site, and that is the point.';
  // A festival that began in 2027 has an age of 3 in 2030, its 4th edition, and has yet to sell
  // out. A year later the text says that it runs at capacity.
  return age < 4
    ? 'It has yet to sell out, and this could be the year.'
    : 'The site has run at capacity for several years.';
}

/**
 * Reports that another artist joins the bill. The artist may be undefined, in which case nothing
 * is filed, so callers can pass on a lookup that found no one.
 */
export function fesNewsBooked(festival: Festival, artist: ChartArtist | undefined): void {
  if (!artist) return;
  const { name, short, city, venue } = festival;
  const { plain, year, dates, when, cap } = factsOf(festival);
  const { name: act, tier } = artist;
  // `who` makes the verbs agree with the act instead of the player, which matters for
  // `[Joins|Join]` when the act is a band. The act's name also goes into the headline's number,
  // because several acts can join the same festival in one week. The body text depends on festival
  // and year only.
  fesFile(festival, {
    kind: 'booked',
    who: act,
    tone: tier === 'superstar' ? 'tabloid' : 'trade',
    headline: _fesPick(
      [
        `${act} Added to ${name} ${year}`,
        `${short} Confirms ${act}`,
        `${act} [Joins|Join] the ${plain} Bill`,
      ],
      state.week + _fesSeed(act),
    ),
    standfirst: `${city} · ${dates}`,
    blocks: [
      {
        p: oneOf(
          festival,
          `${act} [has|have] been confirmed for ${name} ${year} at ${venue}, ${city}.`,
          `It’s on the poster: ${act} will play ${name} ${year}, at ${venue} in ${city}.`,
          `One more name for ${name} ${year}: ${act}, live at ${venue} in ${city}.`,
        ),
      },
      { p: weightOf(festival, tier) },
      { p: `${short} takes place ${when}, in front of a daily crowd of roughly ${cap}.` },
    ],
  });
}

/** What a booking means for a festival, by the size of the act. */
function weightOf(festival: Festival, tier: ChartArtist['tier']): string {
  if (tier === 'superstar') {
    return oneOf(
      festival,
      'This is the kind of booking a festival builds a whole poster around. Expect to see that name a great deal before gates open.',
      'Posters get designed around a name like this one, and the festival will lean on it all the way to the weekend.',
    );
  }
  // Both this and the final return are single wordings, so they vary only by the festival's short
  // name, if at all.
  if (tier === 'major')
    return 'It’s a solid main-stage name, one that gives the middle of the bill its weight.';
  return `It’s one of the smaller slots, but ${festival.short} has a record of putting undercard acts in front of crowds beyond their own reach.`;
}

/**
 * Files the guide for the weekend itself. Unlike the lineup article, it appears even without any
 * acts, and then points to the festival page instead of naming headliners.
 */
export function fesNewsPreview(festival: Festival): void {
  const { name, short, city, flag, venue, blurb, eventWeek, cap: capacity } = festival;
  const { plain, year, since, edition, dates, cap, me, acts, isFirst } = factsOf(festival);
  // The entry tells whether the player is on the bill. If so, a paragraph names their slot, or
  // "undercard" when the entry has none. Otherwise that paragraph describes the stages.
  const entry = fesEntry(festival.id);
  const bill =
    acts.length > 0
      ? `Headline duties fall to ${listed(acts.slice(0, 3))}.`
      : 'The full bill is on the festival page.';
  // Both limits belong to the larger site: 50,000 people a day already means five stages, and
  // 49,999 means three.
  const stages = capacity >= 100_000 ? 'eight stages' : capacity >= 50_000 ? 'five stages' : 'three stages';
  fesFile(festival, {
    kind: 'preview',
    tone: 'culture',
    headline: _fesPick(
      [
        `What You Need to Know About ${name} ${year}`,
        `How Do I Get There and Who Is Playing? Your ${plain} Guide`,
        `${name} ${year}: Everything Ahead of This Weekend`,
      ],
      state.week + 7,
    ),
    standfirst: `${venue}, ${city} ${flag} · ${dates}`,
    blocks: [
      {
        p: isFirst
          ? `${name} opens its gates for the first time this weekend. ${venue} in ${city} has room for ${cap} people a day.`
          : oneOf(
              festival,
              `The ${edition} edition of ${name} takes over ${venue} in ${city} this weekend. It launched in ${since} and draws more than ${cap} people a day.`,
              `${city} is filling up. ${name} takes over ${venue} this weekend for its ${edition} edition. Since ${since} it has grown to more than ${cap} people a day.`,
              `If ${city} sounds louder than usual, it’s ${short}. The ${edition} edition takes over ${venue} this weekend. What began in ${since} now brings in more than ${cap} people a day.`,
            ),
      },
      { h: 'When is it and who is performing?' },
      { p: `Gates open in week ${eventWeek} and the site stays live until the Monday. ${bill}` },
      {
        p:
          entry && isBooked(entry)
            ? `${me} [plays|play] the ${entry.slot ?? 'undercard'} this year.`
            : `The site runs ${stages} across the weekend.`,
      },
      { h: 'What is it actually like?' },
      { p: blurb },
    ],
  });
}

/** Reports that two popular artists play at the same time. */
export function fesNewsClash(festival: Festival): void {
  const { name, short, venue, city } = festival;
  const { cap, plain, acts } = factsOf(festival);
  // A bill of three or fewer gets no clash story, which also guarantees that both names taken
  // below exist.
  if (acts.length < 4) return;
  // Skips the top act and sets the second against the third. This depends on `acts` being sorted
  // by size.
  const [, one, other] = acts;
  fesFile(festival, {
    kind: 'clash',
    tone: 'tabloid',
    headline: _fesPick(
      [
        `${one} and ${other} Set to Clash at ${short}`,
        `The ${plain} Clash Nobody Wanted`,
        `${name} Schedule Puts ${one} Against ${other}`,
      ],
      state.week + 11,
    ),
    standfirst: `Schedule released · ${venue}, ${city}`,
    blocks: [
      {
        p: `${name} has released its stage times, and ${one} and ${other} are on at the same hour, at opposite ends of the site.`,
      },
      {
        p: `With around ${cap} people on site and a walk of several minutes between the stages, the crowd will have to pick one.`,
      },
      { p: 'Organisers have not commented. They rarely do.' },
    ],
  });
}
