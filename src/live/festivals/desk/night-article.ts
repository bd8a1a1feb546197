/*
 * Turns the outcome of a festival night into one article about the player and files it with
 * fesFile. The tier selects a list of headlines, a list of verdicts and a list of consequences,
 * and one wording is picked from each. The headline depends on the week and the score, while the
 * verdict and the consequence depend on the festival and the year. Wordings such as
 * `[Delivers|Deliver]` stay unresolved here, because fesFile makes them agree with the player's
 * name as it stores the text.
 */
import { state } from '../../../core/state';
import type { Festival } from '../catalogue.data';
import type { FestivalSlot } from '../record';
import { _fesPick } from '../seeds';
import { factsOf, fesFile, oneOf } from './file-article';

/** The result of a festival night. */
export type NightTier = 'legendary' | 'great' | 'solid' | 'flat' | 'disaster' | 'noshow';

export function fesNewsNight(
  festival: Festival,
  tier: NightTier,
  score: number,
  slot: FestivalSlot,
  guest?: string | null,
): void {
  // These are the catalogue's raw values. The formatted crowd size and the year come from factsOf
  // instead.
  const { name, short, venue, city, blurb, eventWeek } = festival;
  const { me, plain, year, cap } = factsOf(festival);
  // The verdicts use the slot in mid-sentence, so 'Main Stage' becomes 'main stage'. The
  // standfirst and the headlines keep the capitals.
  const place = slot.toLowerCase();
  const isTriumph = tier === 'legendary' || tier === 'great';
  // The Record type demands a list for each tier, so a new tier doesn't compile until it has
  // headlines here and verdicts below.
  const headlines: Readonly<Record<NightTier, readonly string[]>> = {
    legendary: [
      `${me} Just Played the Set of the Year at ${short}`,
      `${name} Belongs to ${me} Now`,
      `Nobody Is Talking About Anything Else After ${me}’s ${plain} Set`,
    ],
    great: [
      `${me} [Delivers|Deliver] at ${name}`,
      `A Real Moment for ${me} at ${short}`,
      `${me} [Repays|Repay] the ${plain} Booking`,
    ],
    solid: [`${me} [Holds|Hold] the ${slot} at ${name}`, `Steady Work from ${me} at ${short}`],
    flat: [`${me}’s ${plain} Set Never Took Off`, `A Long Forty Minutes for ${me} at ${name}`],
    disaster: [`${me} [Loses|Lose] the Crowd at ${name}`, `What Went Wrong for ${me} at ${short}?`],
    noshow: [`${me} [Fails|Fail] to Appear at ${name}`, `No Show: ${me} [Misses|Miss] ${short} Slot`],
  };
  const verdicts: Readonly<Record<NightTier, readonly string[]>> = {
    legendary: [
      `People will bring up this ${place} set whenever they talk about this edition, and the next several.`,
      `Ask anyone what happened at ${short} this year, and they’ll start with this ${place} set. They will next year, too.`,
      `There will be a before and an after. This edition has its ${place} set, and the next several will be compared with it.`,
    ],
    great: [
      `It was a confident ${place} set in front of roughly ${cap} people, and it repaid the booking.`,
      `Roughly ${cap} people came to ${short}, and the ones at this ${place} set won’t regret it. Nor will the bookers.`,
      `The person who argued for this ${place} booking was right. It was a confident set, in front of roughly ${cap} people.`,
    ],
    solid: [
      `A competent turn in the ${place} slot. Nothing went wrong, which at ${short} is not the same as something going right.`,
      `The ${place} set was competent from start to end. At ${short}, people hope for more than the absence of mistakes.`,
    ],
    flat: [
      `The songs were there, but the room never was. The ${place} slot at ${name} asked for more.`,
      `Good songs, and a crowd that talked through them. More is expected of the ${place} slot at ${name}.`,
    ],
    disaster: [
      `The ${place} set came apart early, and sections of the crowd had left before the end.`,
      `It went wrong early and never recovered. By the end of the ${place} set, parts of the field were empty.`,
    ],
    noshow: [
      `${me} [was|were] billed for the ${place} slot and did not appear. The stage stayed empty for the whole set.`,
    ],
  };
  // The tier also decides which magazine writes: 'legendary' and 'great' go to culture, 'solid' to
  // trade, and the other three to the critic. Without a guest, the second paragraph is the
  // festival's own blurb, so the article keeps its length. Bracketed verb forms work in the
  // headline and in `p`, but fesFile leaves the standfirst and `h` as they are.
  fesFile(festival, {
    kind: 'night',
    aboutPlayer: true,
    tone: isTriumph ? 'culture' : tier === 'solid' ? 'trade' : 'critic',
    headline: _fesPick(headlines[tier], state.week + score),
    standfirst: `${slot} · ${venue}, ${city} · Week ${eventWeek}`,
    blocks: [
      { p: oneOf(festival, ...verdicts[tier]) },
      {
        p: guest
          ? `${me} brought out ${guest} in the middle of the set, the kind of moment ${short} trades on.`
          : blurb,
      },
      { h: 'What it costs, what it buys' },
      { p: oneOf(festival, ...consequencesOf(tier, year + 1)) },
    ],
  });
}

/**
 * Describes the effect on standing in words and changes no number itself. `next` is the year after
 * this edition, so a night in 2030 talks about 2031.
 */
function consequencesOf(tier: NightTier, next: number): readonly string[] {
  if (tier === 'legendary' || tier === 'great') {
    return [
      `Standing with the festival goes up, and the ${next} application starts from a better place.`,
      `Bookers were watching. Standing rises, and so do the chances of an application for ${next}.`,
      `It buys goodwill: a better standing, and a head start for ${next}.`,
    ];
  }
  if (tier === 'solid') {
    return [
      'Standing holds. Next year’s application is judged on the same terms.',
      `It costs nothing and buys nothing. An application for ${next} is judged like this one was.`,
      `Standing stays where it was, and ${next} is open again on the same terms.`,
    ];
  }
  // What remains here is 'flat', 'disaster' and 'noshow', which share the same consequences.
  return [
    `Standing takes a hit, and the ${next} submission will be harder.`,
    `Festivals talk about such evenings. Standing falls, and ${next} will be harder to get.`,
  ];
}
