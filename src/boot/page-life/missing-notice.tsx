/*
 * Shows a question card while `missed` holds something that couldn't be loaded. Going back runs
 * its `leave`. Trying again fetches the missing parts, and either repeats the action through
 * `again` or leaves the card open, with an offer to reload if that can help. Each new miss starts
 * with the plain offer.
 */
import { live } from '../../core/live';
import { missed, NotLoaded, orRefuse } from '../../core/refusal';
import { untilShown } from '../../core/wait';
import { bringMissing } from '../../platform/parts';
import { isPageThere, reloadPage } from '../../platform/reload';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';
import { QuestionCard } from '../../shell/overlays/question-card';
import { useLive } from '../../ui/use-live';
import { isLauncherShown } from '../launcher/launcher';
import { game } from '../the-game';

const { title, message } = new NotLoaded();
const AGAIN = {
  title,
  message,
  noLabel: 'Back',
  yesLabel: 'Try again',
  danger: false,
  isLight: false,
  level: LEVEL.cover,
};
/** After an update, the old files are gone. */
const ANEW = {
  ...AGAIN,
  message: 'A part of the game is missing. What you have begun and not finished is lost when it loads anew.',
  yesLabel: 'Load Anew',
};
/**
 * Holds AGAIN or ANEW itself, never a copy, because the answer is matched to its action by
 * identity.
 */
const notice = live(AGAIN);
missed.subscribe(() => notice.set(AGAIN));

function goBack(): void {
  // Read before `missed` is cleared, since the callback can't be reached through it afterwards.
  const leave = missed.value?.leave;
  missed.set(null);
  leave?.();
}
liesInFront(() => (missed.value ? { level: LEVEL.cover, close: goBack } : null));

/** Tells whoever has asked for something that isn't there yet, which only happens in the first seconds of a career. */
export function MissingNotice() {
  const [isOpen, shown] = [useLive(missed) !== null, useLive(notice)];
  return (
    <QuestionCard
      open={isOpen ? shown : null}
      answer={(asked, isConfirmed) => {
        if (!isConfirmed) goBack();
        else if (asked === AGAIN) void tryAgain();
        else if (asked === ANEW) void loadAnew();
      }}
    />
  );
}

async function tryAgain(): Promise<void> {
  const missing = missed.value;
  const isThere = await orRefuse(bringMissing()).then(
    () => true,
    () => false,
  );
  // Loading anew is offered only if the parts failed to come but the page itself can be reached.
  // If neither can be reached, a reload would fail as well, so the offer stays "Try again".
  const next = isThere || !(await isPageThere()) ? AGAIN : ANEW;
  // The player may have gone back meanwhile.
  if (missed.value !== missing) return;
  notice.set(next);
  if (!isThere) return;
  missed.set(null);
  await untilShown();
  missing?.again?.();
}

const loadAnew = async () => (game.value && !isLauncherShown() ? game.value.reloadCareer() : reloadPage());
