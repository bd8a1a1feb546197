/*
 * Takes a gala from the invitation to its end by moving state.socialNight through the stages
 * invited, carpet and over, and then to null. Each step first checks the stage that it expects and
 * otherwise does nothing, so a double tap cannot pay or reward twice. The reward is the event's
 * base value times a factor for the clothes and one for the outcome.
 */
import { addPostToFeed } from '../../common/posts';
import { type Price, pay } from '../../common/price';
import { addNewest } from '../../core/add-newest';
import { chance, uniform, whole } from '../../core/chance';
import { afterThe, formatCompact } from '../../core/format';
import { updateUI } from '../../core/page';
import { state } from '../../core/state';
import type { EventType } from './event-types.data';
import { fansFromNight, type Mood, type Style, tonight } from './record';
import { MOMENTS } from './red-carpet.data';

const EFFORT = 20;

export function galaPrice({ cost, outfitCost }: EventType, style: Style): Price & { cash: number } {
  const cash = cost + (style === 'designer' ? outfitCost : 0);
  // The ticket leaves no entry among the transactions.
  return {
    cash,
    energy: EFFORT,
    bookedAs: 'nowhere',
    tooPoor: ['Broke', `Need $${formatCompact(cash)} for this.`],
    tooTired: ['Tired', `Need ${EFFORT} Energy to attend.`],
  };
}

/** Pays for the evening and steps onto the red carpet. */
export function attendEvent(style: Style): void {
  const here = tonight();
  if (here?.night.stage !== 'invited') return;
  // Paying comes before the stage changes, so if pay throws, the invitation is still open.
  pay(galaPrice(here.event, style));
  state.socialNight = { ...here.night, stage: 'carpet', style, moment: whole(0, MOMENTS.length - 1) };
  updateUI();
}

/**
 * Factors on the event's rewards, not amounts. A negative fans factor costs fans, while buzz is
 * gained even from a disaster.
 */
interface Outcome {
  buzz: number;
  fans: number;
  says: string;
  mood: Mood;
}

const UNNOTICED: Outcome = {
  buzz: 0.2,
  fans: 0,
  says: 'You played it so safe that nobody even noticed you were there.',
  mood: 'meh',
};
const CLASSY: Outcome = { buzz: 1, fans: 1, says: 'You looked classy and professional.', mood: 'good' };
const ICON: Outcome = {
  buzz: 2.5,
  fans: 2,
  says: 'The internet is going crazy over your bold move! Instant icon.',
  mood: 'great',
};
const CRINGE: Outcome = {
  buzz: 1.5,
  fans: -0.5,
  says: 'Your stunt was seen as incredibly cringe. The memes are ruthless.',
  mood: 'meh',
};
const DISASTER: Outcome = {
  buzz: 2,
  fans: -1,
  says: 'A complete disaster. You offended everyone and got dragged online.',
  mood: 'meh',
};

/**
 * The safe answer is classy in 7 of 10 cases. For the bold one, luck above 0.6 makes an icon,
 * above 0.2 up to and including 0.6 is cringe, and the rest is a disaster.
 */
function outcomeOf(isBold: boolean): Outcome {
  if (!isBold) return chance(0.7) ? CLASSY : UNNOTICED;
  const luck = uniform(0, 1);
  return luck > 0.6 ? ICON : luck > 0.2 ? CRINGE : DISASTER;
}

const DRESSED: Record<Style, { buzz: number; fans: number }> = {
  designer: { buzz: 1.5, fans: 1.5 },
  budget: { buzz: 0.5, fans: 1 },
};
/**
 * Scales down the fans of a gala only; buzz is not affected.
 */
const FANS = 0.1;

/**
 * Rounded down: the afterparty in own clothes with an iconic answer gives 15 × 0.5 × 2.5 = 18.75,
 * so 18.
 */
const buzzOf = ({ rewards }: EventType, style: Style, { buzz }: Outcome): number =>
  Math.floor(rewards.buzz * DRESSED[style].buzz * buzz);

const fansOf = ({ rewards }: EventType, style: Style, { fans }: Outcome): number =>
  fansFromNight(rewards.fans * DRESSED[style].fans * fans * FANS);

/** The answer on the red carpet decides the evening. */
export function resolveEvent(isBold: boolean): void {
  const here = tonight();
  if (here?.night.stage !== 'carpet') return;
  const { event, night } = here;
  const style = night.style ?? 'budget';
  const outcome = outcomeOf(isBold);
  const { says, mood } = outcome;
  const buzz = buzzOf(event, style, outcome);
  // Must be worked out before the buzz is added, or the evening's own buzz could lift an unknown
  // artist over the limit for fans.
  const fans = fansOf(event, style, outcome);
  state.buzz += buzz;
  state.fans += fans;
  addNewest('pastEvents', {
    name: event.name,
    date: `Week ${state.week}`,
    year: state.date.getFullYear(),
    outcome: says,
    buzz,
    fans,
  });
  state.socialNight = { ...night, stage: 'over', result: { buzz, fans, outcome: says, mood } };
  updateUI();
}

/** The player has read how it went. */
export function finishEvent(): void {
  // Read before the evening is cleared, because the post still needs the name of the event.
  const here = tonight();
  if (here?.night.stage !== 'over') return;
  state.socialNight = null;
  addPostToFeed(state.name, `Just left the ${afterThe(here.event.name)}. What a night. #SocialScene`);
  updateUI();
}
