/*
 * Draws the page of free activities, with the player's picture, name and energy above two rows for
 * singing practice and livestreaming. A tap on a row hands its kind to `performAction`, which
 * takes the energy, gives the reward and asks for the screen to be updated. The page itself
 * changes no state.
 */
import { energyText } from '../../core/energy';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import { state } from '../../core/state';
import { Avatar } from '../../ui/avatar';
import { CoverGlow } from '../../ui/cover-glow';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { performAction } from './training';

/** What costs nothing but energy. */
export function Activities() {
  // One picture serves both the glow behind the page and the avatar, so they match.
  const face = getPlayerPlatformAvatar();
  // The costs of 20 and 10 are typed into the rows. They have to agree with `PRACTICE` and
  // `LIVESTREAM`, which decide what is really taken.
  return (
    <div data-each-tap class="relative isolate h-full">
      <CoverGlow src={face} />
      <Page
        title="Activities"
        trailing={
          <span class="rounded-full bg-riser px-2.5 py-1.5 font-bold text-ink">
            <Icon name="bolt" label="Energy" /> <span id="act-energy-disp">{energyText()}</span>
          </span>
        }
      >
        <div class="flex flex-col items-center gap-3 pt-6 pb-2">
          <Avatar name={state.name} picture={face} size={148} />
          <b dir="auto" class="title max-w-full break-words text-center text-ink">
            {state.name}
          </b>
        </div>
        <SectionTitle title="Career Growth" />
        <div class="card py-1">
          <SheetRow
            icon="microphone"
            value="Vocal Lesson"
            line="Cost: Free • -20 NRG"
            trailing={<b class="text-up">+Skill</b>}
            onClick={() => performAction('practice')}
          />
          <SheetRow
            icon="tower-broadcast"
            value="Livestream"
            line="Cost: Free • -10 NRG"
            trailing={<b class="text-up">+Fans</b>}
            onClick={() => performAction('social')}
          />
        </div>
      </Page>
    </div>
  );
}
