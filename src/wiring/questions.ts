import { openMeeting } from '../business/labels/renewal';
import { waitingDecision } from '../business/ventures/decisions';
import { open, type Screens } from '../core/page';
import { NotLoaded } from '../core/refusal';
import { steps } from '../core/steps';
import { later, openByItself } from '../core/this-career';
import { leakToAnswer } from '../music/catalog/leak-incidents';
import { isFree, whenFree } from '../shell/overlays/modal';

interface Question {
  screen: keyof Screens;
  /** What the screen asks about, from the career. Nothing if nobody waits for an answer. */
  about: () => object | null | undefined;
}

const question = <Name extends keyof Screens>(
  screen: Name,
  about: () => Screens[Name] | null | undefined,
): Question => ({ screen, about });

/**
 * What can wait for the player's answer, and the screen that asks. Each question is asked when the player has read the
 * week's review, and again when they come back to the career, until they have answered.
 */
export const QUESTIONS: readonly Question[] = [
  question('showDecisionModal', leakToAnswer),
  question('decideForBusiness', waitingDecision),
  question('renewalMeeting', openMeeting),
];

const asking = steps('what waits for an answer');
asking.set(QUESTIONS.map((each) => [each.screen, () => each.about() && whenFree(() => ask(each))]));

/** Asks one after another. By then, an earlier answer may have settled the next question. */
export const askQuestions = (): void => asking.run();

function ask(question: Question): void {
  const asked = question.about();
  if (!asked) return;
  const again = () => whenFree(() => ask(question));
  const opening = openByItself(() => open(question.screen, asked as never), isFree, again);
  Promise.resolve(opening).catch((fault) => {
    if (!(fault instanceof NotLoaded)) throw fault;
    later(fault.againIn, again);
  });
}
