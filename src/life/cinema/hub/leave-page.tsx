/*
 * Draws the question that stands between the player and the end of the current production. One
 * button gives the production up, the other goes back to the production page and changes nothing
 * about the shoot.
 */
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { cinemaLeaveProductionNow } from '../shoot';
import { Marquee } from './pieces';
import { way } from './way';

/** Asks whether the player gives up what they are filming. */
export function LeavePage() {
  const shoot = state.activeProduction;
  // Without a production there is no title or poster to ask about, so nothing is drawn.
  if (!shoot) return null;
  const leave = () => {
    // Called before the production is given up, while this page still has a shoot to draw.
    way.begin();
    cinemaLeaveProductionNow();
  };
  return (
    <>
      <ScreenHeader title="Leave Production?" line="CONTRACT DECISION" />
      <Marquee film={shoot}>
        <p class="text-balance">
          {sentence`Leaving ${<bdi class="font-bold">{shoot.title}</bdi>} ends this production immediately. Your existing buzz will not be reduced, but this film will never enter your filmography.`}
        </p>
      </Marquee>
      <div class="mt-6 flex flex-col gap-2 px-edge">
        <PlainButton danger onClick={leave}>
          LEAVE PRODUCTION
        </PlainButton>
        <PlainButton onClick={() => way.visit('production')}>KEEP FILMING</PlainButton>
      </div>
    </>
  );
}
