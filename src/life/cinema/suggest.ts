/*
 * Works out the most useful next step in the player's film career and offers it as advice.
 * `cinemaInvites` looks at a waiting contract first, then at the awards, then at auditions, and
 * stops at the first that applies. Roles are compared by `likelyPay`, which runs the release
 * formula of `resultsOf` at a fixed luck of 0.5, so the ranking doesn't hang on a random roll.
 * `filmAhead` separately reports the shoot in progress.
 */
import { weeksOnSet } from '../../common/filming';
import { canPay } from '../../common/price';
import { atLuck } from '../../core/chance';
import { formatMoney, withArticle } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { textOrName } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import type { Appointment, Invitation } from '../../shell/features';
import { AUDITION } from './audition';
import { CEREMONY, chanceOfAward, eligibleFilms } from './awards';
import { fits } from './calendar';
import { PACKAGES, type Package, productionFor, waitingContract } from './contract';
import { generateOffers, offerChance } from './offers';
import type { CastingOffer } from './record';
import { resultsOf } from './results';

/**
 * In percent, and inclusive: a chance of exactly 50 counts as good.
 */
const EVEN = 50;

/** What the role should pay with this contract, in dollars. */
export const likelyPay = (offer: CastingOffer, pack: Package): number =>
  atLuck(0.5, () => resultsOf(productionFor(offer, pack)).pay);

/** The contract that should pay most. */
export const bestPackage = (offer: CastingOffer): Package =>
  (Object.keys(PACKAGES) as Package[]).reduce((best, pack) =>
    likelyPay(offer, pack) > likelyPay(offer, best) ? pack : best,
  );

/**
 * Each role is judged by its best contract. If two packages pay the same, `bestPackage` keeps the
 * one listed first.
 */
const worthOf = (offer: CastingOffer): number => likelyPay(offer, bestPackage(offer));

/** The role to read for next: the best-paid one with a good chance, or else the most likely one. */
export function bestRole(): CastingOffer | undefined {
  // Inside this function `open` is the list of roles and hides the imported `open` that shows a
  // page.
  const open = generateOffers().filter((offer) => !offer.auditioned && fits(offer));
  const good = open.filter((offer) => offerChance(offer) >= EVEN);
  // Pay decides among good roles, chance among the rest. With chances of 55 and 80, the 55 wins if
  // it pays more; with 30 and 40, the 40 wins. A tie keeps the earlier offer, and an empty list
  // gives undefined.
  const [roles, worth] = good.length > 0 ? [good, worthOf] : [open, offerChance];
  return roles.reduce<CastingOffer | undefined>(
    (best, offer) => (best && worth(best) >= worth(offer) ? best : offer),
    undefined,
  );
}

export const cinemaCalls = (): string | false => waitingContract() !== undefined && 'Contract waits';

export function cinemaInvites(): Invitation | undefined {
  // A waiting contract hides all other advice. If its weeks no longer fit the calendar, the call
  // stays but the advice is left out.
  const landed = waitingContract();
  if (landed) {
    const { id, title } = landed;
    return {
      call: 'Contract waits',
      // Something may have come up since the audition.
      ...(fits(landed) && {
        advice: {
          name: sentence`Sign on for “${title}”`,
          why: 'You got the part. The studio will wait until the end of the week.',
          go: () => open('openAuditionDetail', { id }),
        },
      }),
    };
  }
  const night = awardNight();
  if (night) return { call: '', advice: night };
  const role = bestRole();
  const chance = role ? offerChance(role) : 0;
  // `bestRole` also returns unlikely roles when there are no good ones, so the chance is tested
  // again: a role at 40% isn't advised.
  if (!role || chance < EVEN) return undefined;
  const { id, title } = role;
  return {
    call: '',
    advice: {
      name: sentence`Audition for “${textOrName(title)}”`,
      why: sentence`You have ${withArticle(`${chance}%`)} chance to get the part. It should pay about ${formatMoney(worthOf(role))}.`,
      energy: AUDITION.energy,
      go: () => open('openAuditionDetail', { id }),
    },
  };
}

/** The film awards, if one of the player's films is up for one. Nobody remembers it in two years. */
function awardNight(): Invitation['advice'] {
  const films = eligibleFilms();
  // The check for an empty list also protects the `reduce` below, which has no starting value and
  // would throw.
  if (films.length === 0 || !canPay(CEREMONY)) return undefined;
  const best = films.reduce((one, other) => (chanceOfAward(other) > chanceOfAward(one) ? other : one));
  return {
    name: 'Go to the Cinema Awards',
    why: sentence`“${textOrName(best.title)}” is nominated. Its chance to win is ${Math.round(chanceOfAward(best))}%.`,
    energy: CEREMONY.energy,
    go: () => open('openVideoAwards'),
  };
}

/** The player's next premiere. */
export function filmAhead(): Appointment[] {
  // The state holds one production at a time, so the list has one entry at most.
  const { activeProduction: shoot } = state;
  if (!shoot) return [];
  return [
    {
      name: 'Premiere',
      line: shoot.title,
      icon: 'film',
      inWeeks: weeksOnSet(),
      go: () => open('openActiveCinemaProduction'),
    },
  ];
}
