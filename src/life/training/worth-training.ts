import { canPay } from '../../common/price';
import { formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { Invitation } from '../../shell/features';
import { SKILLS } from './skills.data';
import { checkTraining, levelOf, type SkillId, trainingPrice } from './training';

/** The skills that every new song gains from. */
const FOR_SONGS = ['vocals', 'writing', 'producing'] as const satisfies readonly SkillId[];
/** A session may cost at most this part of the player's money. The rest is for the next song. */
const PURSE = 10;

/** The cheapest skill that makes songs better, if it can be trained now. */
export const skillToTrain = (): SkillId | undefined =>
  FOR_SONGS.filter((skill) => !whyNot(() => checkTraining(skill)) && canPay(trainingPrice(skill)))
    .filter((skill) => trainingPrice(skill).cash * PURSE <= state.cash)
    .sort((one, other) => levelOf(one) - levelOf(other))[0];

export function worthTraining(): Invitation | undefined {
  const skill = skillToTrain();
  if (!skill) return undefined;
  const { name } = SKILLS.find(({ id }) => id === skill)!;
  return {
    call: 'Train',
    advice: {
      name: 'Train a skill',
      why: sentence`A session of ${name.toLowerCase()} costs $${formatNumber(trainingPrice(skill).cash)} and makes every new song a bit better.`,
      energy: trainingPrice(skill).energy,
      go: () => open('skills'),
    },
  };
}
