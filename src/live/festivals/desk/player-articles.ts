import { fesApplyWeek, fesDecisionWeek, nextWeekOf } from '../calendar';
import type { Festival } from '../catalogue.data';
import { type FestivalSlot, fesHistory } from '../record';
import { factsOf, fesFile, oneOf } from './file-article';

/** Articles about the player. */

export function fesNewsAccepted(festival: Festival, slot: FestivalSlot): void {
  const { id, name, short, venue, city, prestige, eventWeek } = festival;
  const { me, plain, year, dates, cap, crowd } = factsOf(festival);
  const last = fesHistory(id).find(({ result }) => result !== 'no-show');
  fesFile(festival, {
    kind: 'accepted',
    aboutPlayer: true,
    tone: prestige >= 85 ? 'tabloid' : 'trade',
    headline: oneOf(
      festival,
      `${me} Added to ${name} ${year}`,
      `${name} Confirms ${me}`,
      `It Is Official: ${me} [Is|Are] Playing ${short}`,
      `${short} Has a Place for ${me}`,
      `${me} to Play ${name} ${year}`,
      `${city}, Meet ${me}`,
      `One of the Names on the ${year} ${plain} Poster: ${me}`,
    ),
    standfirst: `${slot} · ${venue}, ${city} · ${dates}`,
    blocks: [
      {
        p: oneOf(
          festival,
          `${me} [has|have] been confirmed for ${name} ${year}, playing ${venue} in ${city} in front of a daily crowd of around ${cap}.`,
          `${me} will play ${name} ${year}. The festival has confirmed a set at ${venue} in ${city}, before a daily crowd of around ${cap}.`,
          `${name} ${year} has ${me} on its bill. The set takes place at ${venue} in ${city}, where around ${cap} people come every day.`,
          `${me} [is|are] going to ${city}. ${name} has confirmed a set at ${venue}, for a daily crowd of around ${cap}.`,
          `One of the names on the ${name} ${year} poster is ${me}. Around ${crowd} come to ${venue} in ${city}.`,
          `It’s done: ${me} [plays|play] ${name} ${year}, at ${venue} in ${city}, and around ${crowd} will be there.`,
        ),
      },
      {
        p: last
          ? `It’s a return. ${me} last played there in ${last.year}, ${PLACE[last.slot ?? 'Undercard']}.`
          : oneOf(
              festival,
              `It is a first appearance at ${short}.`,
              `${short} has never had ${me} on a stage before.`,
              `It’s the first time at ${short} for ${me}.`,
            ),
      },
      { h: 'What the slot means' },
      { p: oneOf(festival, ...MEANING[slot]) },
      { p: `Gates open in week ${nextWeekOf(eventWeek)}.` },
    ],
  });
}

const PLACE: Readonly<Record<FestivalSlot, string>> = {
  Headline: 'as a headliner',
  'Main Stage': 'on the main stage',
  Undercard: 'on the undercard',
};

const MEANING: Readonly<Record<FestivalSlot, readonly string[]>> = {
  Headline: [
    'A headline booking means the whole weekend is built around that set, and the reviews will be written against it.',
    'The whole weekend leads up to a headline set. Whatever else happens there, that is what the reviews will be about.',
    'There is no one further up. The weekend is built around that hour, and reviewers will measure everything against it.',
    'It’s the hour that the whole weekend is built around, and the one that the reviews will open with.',
  ],
  'Main Stage': [
    'A main stage placement puts the name in the run that the poster is built around.',
    'The poster is built around a handful of names, and on the main stage this is one of them.',
    'Main stage means the large crowd, and a place among the names that carry the poster.',
    'It’s the main stage, one of the names that people buy the ticket for.',
  ],
  Undercard: [
    'It’s an undercard slot: a real booking, and a short window in which to turn it into a bigger one next year.',
    'The undercard is small print, and a real booking. Half an hour decides how large the print is next year.',
    'An undercard slot is a real booking with a short window. Those who use it come back further up the poster.',
    'It’s the undercard: early, bright and half empty, and still where most headliners began.',
  ],
};

export function fesNewsRejected(festival: Festival, odds: number): void {
  const { name, short, venue, city } = festival;
  const { me, plain, year } = factsOf(festival);
  const reopens = nextWeekOf(fesApplyWeek(festival));
  fesFile(festival, {
    kind: 'rejected',
    aboutPlayer: true,
    tone: 'critic',
    headline: oneOf(
      festival,
      `${name} ${year}: The Names That Did Not Make It`,
      `Lineup Locked at ${short} — And the Omissions Are Loud`,
      `${me} Left Off ${name} ${year}`,
      `${short} Goes Ahead Without ${me}`,
      `The ${year} ${plain} Poster Is Full, and ${me} [Is|Are] Not on It`,
      `No Place for ${me} at ${name}`,
      `Not This Year: ${short} Says No to ${me}`,
    ),
    standfirst: `Lineup confirmed · ${venue}, ${city}`,
    blocks: [
      {
        p: oneOf(
          festival,
          `${name} has confirmed its lineup for ${year}, and ${me} [is|are] not on it.`,
          `The ${name} ${year} lineup is confirmed. You won’t find ${me} on it.`,
          `${name} has named everyone who plays in ${year}. ${me} [is|are] not among them.`,
          `Read the ${name} ${year} poster twice if you like. ${me} [is|are] not on it.`,
          `${name} has announced its bill for ${year}, and it does without ${me}.`,
          `Fans of ${me} got to the bottom of the ${name} ${year} poster, and then started again from the top. Nothing.`,
          `The ${name} ${year} bill is out. One name that had applied is missing: ${me}.`,
          `There’s no ${me} at ${name} in ${year}. The festival confirmed its lineup this week.`,
          `${city} will have to wait for ${me}. The ${name} ${year} lineup is confirmed, without that name on it.`,
          `${me} applied to ${name}, and ${name} booked other people. The ${year} lineup is final.`,
        ),
      },
      {
        p: oneOf(festival, ...reasonsFor(odds)),
      },
      { h: 'What happens next' },
      {
        p: oneOf(
          festival,
          `Applications for ${year + 1} open in week ${reopens}. Standing with a festival is built across years, not in one submission.`,
          `There is a next time: applications for ${year + 1} open in week ${reopens}. Festivals get to know their artists over years.`,
          `In week ${reopens}, the window opens for ${year + 1}. Hardly anyone builds a standing with one submission.`,
          `Wait, and grow. Applications for ${year + 1} open in week ${reopens}, and it takes years to build a standing.`,
          `The form will be back in week ${reopens}, for ${year + 1}. Bookers like to see the same name twice.`,
          `A no is only good for one year. Applications for ${year + 1} open in week ${reopens}.`,
          `Week ${reopens} is the next chance, for ${year + 1}. More fans and more buzz by then would help.`,
          `Most of the names on this poster have been turned down before. The next window opens in week ${reopens}.`,
          `Bookers remember who asked. They’ll be listening again from week ${reopens}, for ${year + 1}.`,
          `There’s a year to change their minds: applications for ${year + 1} open in week ${reopens}.`,
        ),
      },
    ],
  });
}

/** Explains why the player was refused. It depends on how good their chances were. */
function reasonsFor(odds: number): readonly string[] {
  if (odds >= 55) {
    return [
      'It’s the surprise of the announcement. The application had been rated strongly, and no one has explained the omission.',
      'Nobody saw that coming. The application was among the strong ones, and the festival gives no reason.',
      'The bookers owe an explanation, and give none: the application had been rated strongly.',
    ];
  }
  if (odds >= 45) {
    return [
      'The application had a real chance. Someone else’s had a better one.',
      'It was close, people near the festival say. Close is not on the poster.',
      'It could have gone either way, and it went the other.',
      'The bookers were split, we hear, and then it was lunchtime.',
    ];
  }
  return [
    'The application was always a reach at this stage of the career.',
    'At this stage of the career it was a reach, and everyone involved knew it.',
    'It would have been a surprise. The career is not there yet, and the application was a reach.',
    'No one will be shocked: it was a reach for an artist at this stage.',
    'It was a long shot, and long shots mostly miss.',
    'The ambition is there. The crowd isn’t, not yet.',
    'Bookers want names that fill a field. This one fills smaller places, so far.',
    'It was worth a try, and it was never likely.',
    'There’s no shame in it. The festival simply plays in another league for now.',
    'Ask again with a bigger song, seems to be the message.',
  ];
}

export function fesNewsDeclined(festival: Festival): void {
  const { name, short, city, prestige } = festival;
  const { me, plain, year } = factsOf(festival);
  fesFile(festival, {
    kind: 'declined',
    aboutPlayer: true,
    tone: 'tabloid',
    headline: oneOf(
      festival,
      `${me} [Turns|Turn] Down ${name}`,
      `${me} [Passes|Pass] on ${short} ${year}`,
      `No ${plain} for ${me} This Year`,
      `${short} Will Have to Do Without ${me}`,
      `${me} [Skips|Skip] ${name}`,
      `Thanks, but No Thanks: ${me} and ${short}`,
      `A Free Weekend for ${me}: No ${plain} in ${year}`,
    ),
    standfirst: `Declined · ${city} · ${year}`,
    blocks: [
      { p: `${me} will not be applying for ${name} this year. No reason has been given.` },
      {
        p:
          prestige >= 85
            ? 'You don’t turn down a date of this size for free. Bookers remember, and the slot goes to someone who wanted it more.'
            : 'It’s one of the smaller dates, and a pass is quickly forgotten. But it’s also a year in which no one there got to know the name.',
      },
      { p: `${short} confirms the rest of its bill in week ${nextWeekOf(fesDecisionWeek(festival))}.` },
    ],
  });
}
