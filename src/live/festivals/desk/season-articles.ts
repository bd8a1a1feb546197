import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { fesLineup } from '../bill';
import { fesDecisionWeek } from '../calendar';
import type { Festival } from '../catalogue.data';
import { fesEntry, isBooked } from '../record';
import { _fesPick, _fesSeed } from '../seeds';
import { factsOf, fesFile, oneOf } from './file-article';

/** Articles about a festival in general, with or without the player. */

export function fesNewsOpen(festival: Festival, odds: number): void {
  const { name, short, city, venue, blurb } = festival;
  const { year, edition, dates, isFirst } = factsOf(festival);
  const decision = fesDecisionWeek(festival);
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
              `Managers, clear your inbox. ${short} has opened the window for ${year}, the ${edition} edition at ${venue} in ${city}.`,
              `Bookers at ${name} are listening again. For ${year}, the ${edition} edition, they return to ${venue} in ${city}.`,
              `${city} starts to plan its big week: ${name} ${year} takes applications for the ${edition} edition at ${venue}.`,
            ),
      },
      { p: blurb },
      { h: 'When is the bill confirmed?' },
      {
        p: oneOf(
          festival,
          `Organisers confirm the lineup in week ${decision}, four weeks before gates open. Nothing is announced before then.`,
          `Not before week ${decision}. That is four weeks before the gates open, and until then organisers name nobody.`,
          `Organisers settle it in week ${decision}, with four weeks to go. Any poster seen earlier is a fake.`,
          `In week ${decision}, four weeks ahead of the festival. Organisers keep every name to themselves until that day.`,
        ),
      },
      {
        p: ratingOf(festival, odds),
      },
    ],
  });
}

function ratingOf(festival: Festival, odds: number): string {
  const whose = state.name ? `${state.name}’s` : 'your';
  const rating = odds >= 70 ? 'strong' : odds >= 45 ? 'competitive' : odds >= 25 ? 'a long shot' : 'unlikely';
  return oneOf(
    festival,
    `On current standing, ${whose} application would be rated ${rating}.`,
    `Bookers we asked about ${whose} application rate it ${rating}, as things stand.`,
    `And ${whose} application? As of this week: ${rating}.`,
  );
}

export function fesNewsLineup(festival: Festival): void {
  const { name, venue, city, eventWeek } = festival;
  const { acts, year, since, edition, dates, cap, headliners } = factsOf(festival);
  if (acts.length === 0) return;
  const mainStage = acts.slice(3, 6).join(', ');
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
          `${name} has confirmed the bill for its ${edition} edition, running ${dates} at ${venue} in ${city}.`,
          `The poster is out. ${name} has named who plays its ${edition} edition, ${dates}, at ${venue} in ${city}.`,
          `No more rumours. ${name} has confirmed who comes to ${venue} in ${city} for the ${edition} edition, ${dates}.`,
          `After weeks of guesses, ${name} has settled it: the ${edition} edition has a bill. It runs ${dates}, at ${venue} in ${city}.`,
        ),
      },
      { h: 'Who is performing?' },
      {
        p: `Headline duties fall to ${headliners}.${mainStage && ` ${mainStage} fill out the main stage.`}`,
      },
      { h: 'How big is it?' },
      { p: `${venue} holds around ${cap} a day across the weekend. ${remarkOn(festival, year - since)}` },
      { p: `Gates open in week ${eventWeek}.` },
    ],
  });
}

function remarkOn(festival: Festival, age: number): string {
  if (festival.cap >= 100_000) {
    return oneOf(
      festival,
      'That is one of the largest capacities on the circuit.',
      'Few sites on the circuit hold more.',
    );
  }
  if (festival.cap <= 10_000) return 'It is a small site, and that is the point.';
  if (age < 4) return 'Whether it fills is the question of the summer.';
  return oneOf(
    festival,
    'The site has run at capacity for several years.',
    'It has been full for several years running.',
    'For several years now, not a ticket was left at the gate.',
    'Several years in a row, that was not enough for everybody who wanted to come.',
  );
}

export function fesNewsBooked(festival: Festival, artist: ChartArtist | undefined): void {
  if (!artist) return;
  const { name, short, city, venue } = festival;
  const { acts, plain, year, dates, cap } = factsOf(festival);
  fesFile(festival, {
    kind: 'booked',
    tone: artist.tier === 'superstar' ? 'tabloid' : 'trade',
    headline: _fesPick(
      [
        `${artist.name} Added to ${name} ${year}`,
        `${short} Confirms ${artist.name}`,
        `${artist.name} Joins the ${plain} Bill`,
      ],
      state.week + _fesSeed(artist.name),
    ),
    standfirst: `${city} · ${dates}`,
    blocks: [
      {
        p: oneOf(
          festival,
          `${artist.name} has been confirmed for ${name} ${year} at ${venue}, ${city}.`,
          `It is on the poster: ${artist.name} plays ${name} ${year}, at ${venue} in ${city}.`,
          `${name} ${year} has ${artist.name}. The set takes place at ${venue}, ${city}.`,
        ),
      },
      { p: weightOf(festival, artist, acts.indexOf(artist.name)) },
      {
        p: oneOf(
          festival,
          `${short} runs ${dates} in front of a daily crowd of roughly ${cap}.`,
          `Roughly ${cap} people a day will be there. ${short} runs ${dates}.`,
          `The date for the diary: ${dates}. ${short} expects a daily crowd of roughly ${cap}.`,
          `A crowd of roughly ${cap} a day is expected at ${short}, ${dates}.`,
        ),
      },
    ],
  });
}

/**
 * How important this artist is for the festival. If there are few stars, smaller artists can be at the top, and the
 * text says so.
 */
function weightOf(festival: Festival, { tier }: ChartArtist, place: number): string {
  const { short } = festival;
  const isAtTheTop = place < 3;
  if (tier === 'superstar') {
    return oneOf(
      festival,
      'This is the kind of booking a festival builds a whole poster around. Expect to see that name a great deal before gates open.',
      'Posters get designed around a name like this one, and the festival will lean on it all the way to the weekend.',
      'Whole posters are built around such a booking. The festival will not let anybody forget it before the weekend.',
    );
  }
  if (tier === 'major') {
    return isAtTheTop
      ? oneOf(
          festival,
          `Elsewhere it is a solid main-stage name. ${short} has put it at the top of the poster.`,
          'A name that gives most bills their weight in the middle carries this one from the top.',
          `Other festivals would have offered the main stage. ${short} offered the headline.`,
        )
      : oneOf(
          festival,
          'It is a solid main-stage name, the sort that gives the middle of a bill its weight.',
          'Headliners sell the tickets. Main-stage names like this one keep people on the field all afternoon.',
        );
  }
  return isAtTheTop
    ? oneOf(
        festival,
        `It is a small name for the top of a poster, but ${short} has a record of putting acts in front of crowds beyond their own reach.`,
        `Never heard of them? That is the idea. ${short} likes to put names at the top before everybody knows them.`,
      )
    : oneOf(
        festival,
        `The headliners are bigger, but ${short} has a record of putting acts in front of crowds beyond their own reach.`,
        `Not the largest print on the poster, for now. ${short} has put such acts before crowds far beyond their own reach.`,
      );
}

export function fesNewsPreview(festival: Festival): void {
  const { name, city, flag, venue, eventWeek, blurb } = festival;
  const { plain, year, since, edition, dates, cap, me, headliners, isFirst } = factsOf(festival);
  const entry = fesEntry(festival.id);
  const names = headliners
    ? `Headline duties fall to ${headliners}.`
    : 'The full bill is on the festival page.';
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
              `Pack light. ${name}, running since ${since}, opens its ${edition} edition at ${venue} in ${city} this weekend, with more than ${cap} people a day.`,
            ),
      },
      { h: 'When is it and who is performing?' },
      { p: `Gates open in week ${eventWeek} and the site stays live until the Monday. ${names}` },
      {
        p:
          entry && isBooked(entry)
            ? `${me} plays the ${entry.slot ?? 'undercard'} this year.`
            : `The site runs ${stagesOf(festival)} across the weekend.`,
      },
      { h: 'What is it actually like?' },
      { p: blurb },
    ],
  });
}

function stagesOf({ cap }: Festival): string {
  if (cap >= 100_000) return 'eight stages';
  return cap >= 50_000 ? 'five stages' : 'three stages';
}

/** Reports that two popular artists play at the same time. */
export function fesNewsClash(festival: Festival): void {
  const acts = fesLineup(festival);
  if (acts.length < 4) return;
  const { name, short, venue, city } = festival;
  const [, one, other] = acts.map((act) => act.name);
  const { cap, plain } = factsOf(festival);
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
        p: oneOf(
          festival,
          `${name} has released its stage times, and ${one} and ${other} are on at the same hour, at opposite ends of the site.`,
          `Somebody at ${name} has a sense of humour. By the stage times just released, ${one} and ${other} play at the same hour, at opposite ends of the site.`,
          `The stage times are out, and so are the complaints: ${one} here, ${other} over there, both at the same hour.`,
        ),
      },
      {
        p: oneOf(
          festival,
          `With around ${cap} people on site and a walk of several minutes between the stages, the crowd will have to pick one.`,
          `It takes several minutes to walk from one stage to the other. Around ${cap} people will have to pick one and hear about the other.`,
          `Nobody sees both. The stages are several minutes apart, and around ${cap} people will be in the way.`,
        ),
      },
      { p: 'Organisers have not commented. They rarely do.' },
    ],
  });
}
