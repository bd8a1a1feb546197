import { state } from '../../../core/state';
import { fesApplyWeek, fesDecisionWeek } from '../calendar';
import type { Festival } from '../catalogue.data';
import { type FestivalSlot, fesHistory } from '../record';
import { _fesPick } from '../seeds';
import { factsOf, fesFile, oneOf } from './file-article';

/** What the desk writes about the player. */

export function fesNewsAccepted(festival: Festival, slot: FestivalSlot): void {
  const { id, name, short, venue, city, prestige, eventWeek } = festival;
  const { me, year, dates, cap } = factsOf(festival);
  const [last] = fesHistory(id);
  fesFile(festival, {
    kind: 'accepted',
    aboutPlayer: true,
    tone: prestige >= 85 ? 'tabloid' : 'trade',
    headline: _fesPick(
      [
        `${me} Added to ${name} ${year}`,
        `${name} Confirms ${me}`,
        `It Is Official: ${me} Is Playing ${short}`,
      ],
      state.week + state.fans,
    ),
    standfirst: `${slot} · ${venue}, ${city} · ${dates}`,
    blocks: [
      {
        p: oneOf(
          festival,
          'accepted',
          `${me} has been confirmed for ${name} ${year}, playing ${venue} in ${city} in front of a daily crowd of around ${cap}.`,
          `${name} ${year} has ${me} on its bill. The set takes place at ${venue} in ${city}, where around ${cap} people come every day.`,
        ),
      },
      {
        p: last
          ? `It is a return. ${me} last played there in ${last.year}, ${PLACE[last.slot ?? 'Undercard']}.`
          : `It is a first appearance at ${short}.`,
      },
      { h: 'What the slot means' },
      { p: MEANING[slot] },
      { p: `Gates open in week ${eventWeek}.` },
    ],
  });
}

const PLACE: Readonly<Record<FestivalSlot, string>> = {
  Headline: 'as a headliner',
  'Main Stage': 'on the main stage',
  Undercard: 'on the undercard',
};

const MEANING: Readonly<Record<FestivalSlot, string>> = {
  Headline:
    'A headline booking means the whole weekend is built around that set, and the reviews will be written against it.',
  'Main Stage': 'A main stage placement puts the name in the run that the poster is built around.',
  Undercard:
    'It is an undercard slot: a real booking, and a short window in which to turn it into a bigger one next year.',
};

export function fesNewsRejected(festival: Festival, odds: number): void {
  const { name, short, venue, city } = festival;
  const { me, year } = factsOf(festival);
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
          'rejected',
          `${name} has confirmed its lineup for ${year}, and ${me} is not on it.`,
          `Read the ${year} poster of ${name} twice if you like. ${me} is not on it.`,
        ),
      },
      {
        p:
          odds >= 55
            ? 'It is the surprise of the announcement. The application had been rated strongly, and nobody has explained the omission.'
            : 'The application was always a reach at this stage of the career.',
      },
      { h: 'What happens next' },
      {
        p: `Applications for ${year + 1} open in week ${fesApplyWeek(festival)}. Standing with a festival is built across years, not in one submission.`,
      },
    ],
  });
}

export function fesNewsDeclined(festival: Festival): void {
  const { name, short, city, prestige } = festival;
  const { me, year } = factsOf(festival);
  fesFile(festival, {
    kind: 'declined',
    aboutPlayer: true,
    tone: 'tabloid',
    headline: _fesPick(
      [`${me} Turns Down ${name}`, `${me} Passes on ${short} ${year}`, `No ${short} for ${me} This Year`],
      state.week,
    ),
    standfirst: `Declined · ${city} · ${year}`,
    blocks: [
      { p: `${me} will not be applying for ${name} this year. No reason has been given.` },
      {
        p:
          prestige >= 85
            ? 'Turning down a date of this size is not neutral. Bookers remember, and the slot goes to somebody who wanted it more.'
            : 'It is a smaller date, and a pass is forgotten quickly. It is still a year of standing that nobody built.',
      },
      { p: `${short} confirms the rest of its bill in week ${fesDecisionWeek(festival)}.` },
    ],
  });
}

/** How a night went, as the desk judges it. */
export type NightTier = 'legendary' | 'great' | 'solid' | 'flat' | 'disaster' | 'noshow';

export function fesNewsNight(
  festival: Festival,
  tier: NightTier,
  score: number,
  slot: FestivalSlot,
  guest?: string | null,
): void {
  const { name, short, venue, city, eventWeek, blurb } = festival;
  const { me, year, cap } = factsOf(festival);
  const place = slot.toLowerCase();
  const isTriumph = tier === 'legendary' || tier === 'great';
  const headlines: Readonly<Record<NightTier, readonly string[]>> = {
    legendary: [
      `${me} Just Played the Set of the Year at ${short}`,
      `${name} Belongs to ${me} Now`,
      `Nobody Is Talking About Anything Else After ${me}’s ${short} Set`,
    ],
    great: [
      `${me} Delivers at ${name}`,
      `A Real Moment for ${me} at ${short}`,
      `${me} Repays the ${short} Booking`,
    ],
    solid: [`${me} Holds the ${slot} at ${name}`, `Steady Work from ${me} at ${short}`],
    flat: [`${me}’s ${short} Set Never Took Off`, `A Long Forty Minutes for ${me} at ${name}`],
    disaster: [`${me} Loses the Crowd at ${name}`, `What Went Wrong for ${me} at ${short}?`],
    noshow: [`${me} Fails to Appear at ${name}`, `No Show: ${me} Misses ${short} Slot`],
  };
  const verdicts: Readonly<Record<NightTier, string>> = {
    legendary: `People will bring up this ${place} set whenever they talk about this edition, and the next several.`,
    great: `It was a confident ${place} set in front of roughly ${cap} people, and it repaid the booking.`,
    solid: `A competent turn in the ${place} slot. Nothing went wrong, which at ${short} is not the same as something going right.`,
    flat: `The songs were there, but the room never was. The ${place} slot at ${name} asked for more.`,
    disaster: `The ${place} set came apart early, and sections of the crowd had left before the end.`,
    noshow: `${me} was billed for the ${place} slot and did not appear. The stage stood empty for its length.`,
  };
  fesFile(festival, {
    kind: 'night',
    aboutPlayer: true,
    tone: isTriumph ? 'culture' : tier === 'solid' ? 'trade' : 'critic',
    headline: _fesPick(headlines[tier], state.week + score),
    standfirst: `${slot} · ${venue}, ${city} · Week ${eventWeek}`,
    blocks: [
      { p: verdicts[tier] },
      {
        p: guest
          ? `${me} brought out ${guest} in the middle of the set, the kind of moment ${short} trades on.`
          : blurb,
      },
      { h: 'What it costs, what it buys' },
      { p: consequence(tier, year + 1) },
    ],
  });
}

function consequence(tier: NightTier, next: number): string {
  if (tier === 'legendary' || tier === 'great') {
    return `Standing with the festival goes up, and the ${next} application starts from a better place.`;
  }
  if (tier === 'solid') return 'Standing holds. Next year’s application is judged on the same terms.';
  return `Standing takes a hit, and the ${next} submission will be harder.`;
}
