/*
 * Files the articles that follow the player's own application: accepted, rejected or declined.
 * Each function takes the festival's facts from factsOf, picks its wordings and hands the result
 * to fesFile with `aboutPlayer` set. Headlines are chosen by a number built on the current week,
 * while paragraphs with several wordings go through oneOf, which depends on the festival and the
 * year. An acceptance also looks into the player's history there, to tell a return from a first
 * appearance.
 */
import { state } from '../../../core/state';
import { fesApplyWeek, fesDecisionWeek } from '../calendar';
import type { Festival } from '../catalogue.data';
import { type FestivalSlot, fesHistory } from '../record';
import { _fesPick } from '../seeds';
import { factsOf, fesFile, oneOf } from './file-article';

/** Articles about the player. */

export function fesNewsAccepted(festival: Festival, slot: FestivalSlot): void {
  // `id` is needed only for the history lookup. The other values go into the text or choose the
  // tone.
  const { id, name, short, venue, city, prestige, eventWeek } = festival;
  const { me, year, dates, cap } = factsOf(festival);
  // A no-show doesn't count as having played, so a player with nothing but no-shows still gets the
  // first-appearance text. `find` takes the first match, so the words "last played" rely on
  // fesHistory listing the newest result first.
  const last = fesHistory(id).find(({ result }) => result !== 'no-show');
  // From a prestige of 85 the tabloid reports the booking, so 85 is tabloid news and 84 goes to
  // the trade magazine. Adding the fans to the week lets two players in the same week get
  // different headlines. A past entry without a slot is described as an undercard one.
  fesFile(festival, {
    kind: 'accepted',
    aboutPlayer: true,
    tone: prestige >= 85 ? 'tabloid' : 'trade',
    headline: _fesPick(
      [
        `${me} Added to ${name} ${year}`,
        `${name} Confirms ${me}`,
        `It Is Official: ${me} [Is|Are] Playing ${short}`,
      ],
      state.week + state.fans,
    ),
    standfirst: `${slot} · ${venue}, ${city} · ${dates}`,
    blocks: [
      {
        p: oneOf(
          festival,
          `${me} [has|have] been confirmed for ${name} ${year}, playing ${venue} in ${city} in front of a daily crowd of around ${cap}.`,
          `${me} will play ${name} ${year}. The festival has confirmed a set at ${venue} in ${city}, before a daily crowd of around ${cap}.`,
          `${name} ${year} has ${me} on its bill. The set takes place at ${venue} in ${city}, where around ${cap} people come every day.`,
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
      { p: `Gates open in week ${eventWeek}.` },
    ],
  });
}

/**
 * Each phrase ends the sentence "last played there in 2029, …", so it starts in lower case and has
 * no full stop.
 */
const PLACE: Readonly<Record<FestivalSlot, string>> = {
  Headline: 'as a headliner',
  'Main Stage': 'on the main stage',
  Undercard: 'on the undercard',
};

/**
 * The lists may differ in length, but none may be empty, since oneOf has to find a wording for
 * each slot. These texts contain no names, so they need no bracketed verb forms.
 */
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
  ],
  Undercard: [
    'It’s an undercard slot: a real booking, and a short window in which to turn it into a bigger one next year.',
    'The undercard is small print, and a real booking. Half an hour decides how large the print is next year.',
    'An undercard slot is a real booking with a short window. Those who use it come back further up the poster.',
  ],
};

/**
 * `odds` is the player's chance in percent. It affects only the paragraph that gives the reason,
 * not the headline or the tone.
 */
export function fesNewsRejected(festival: Festival, odds: number): void {
  const { name, short, venue, city } = festival;
  const { me, year } = factsOf(festival);
  // This week number belongs to the following year's window, so the text pairs it with `year + 1`.
  const reopens = fesApplyWeek(festival);
  // Only one of the three headlines names the player, so the first paragraph has to do it in all
  // of its wordings.
  fesFile(festival, {
    kind: 'rejected',
    aboutPlayer: true,
    tone: 'critic',
    headline: _fesPick(
      [
        `${name} ${year}: The Names That Did Not Make It`,
        `Lineup Locked at ${short} — And the Omissions Are Loud`,
        `${me} Left Off ${name} ${year}`,
      ],
      state.week,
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
        ),
      },
    ],
  });
}

/** Explains why the player was refused. It depends on how good their chances were. */
function reasonsFor(odds: number): readonly string[] {
  // The limit itself counts as strong: a refusal at 55 is called a surprise, while one at 54 is
  // called a reach.
  if (odds >= 55) {
    return [
      'It’s the surprise of the announcement. The application had been rated strongly, and no one has explained the omission.',
      'Nobody saw that coming. The application was among the strong ones, and the festival gives no reason.',
      'The bookers owe an explanation, and give none: the application had been rated strongly.',
    ];
  }
  return [
    'The application was always a reach at this stage of the career.',
    'At this stage of the career it was a reach, and everyone involved knew it.',
  ];
}

/**
 * Reports that the player passed on the festival. It needs no slot or odds, because no application
 * was judged.
 */
export function fesNewsDeclined(festival: Festival): void {
  const { name, short, city, prestige } = festival;
  const { me, plain, year } = factsOf(festival);
  // The same prestige limit of 85 as in the acceptance decides the middle paragraph: a festival at
  // 85 or above remembers the refusal, a smaller one soon forgets it. The last paragraph gives the
  // decision week, when the bill is confirmed without the player.
  fesFile(festival, {
    kind: 'declined',
    aboutPlayer: true,
    tone: 'tabloid',
    headline: _fesPick(
      [
        `${me} [Turns|Turn] Down ${name}`,
        `${me} [Passes|Pass] on ${short} ${year}`,
        `No ${plain} for ${me} This Year`,
      ],
      state.week,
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
      { p: `${short} confirms the rest of its bill in week ${fesDecisionWeek(festival)}.` },
    ],
  });
}
