/*
 * Shows the invitation to a ceremony: nominees can walk the red carpet or stay away, and everybody
 * else gets a short message to dismiss. `openInvitation` receives just an id and looks up the show
 * and the nomination when it runs, so a card that is opened late follows the state of that moment.
 * The buttons hand the choice over to `attendCeremony` or `skipCeremony`.
 */
import { drawn, sentence } from '../../../i18n/sentence';
import { askModal, closeModal, showModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { AWARD_SHOWS, type AwardShow } from '../award-shows.data';
import { _aw } from '../palette';
import { Trophy } from '../pieces/trophy';
import { theShow } from '../the-show';
import { isNightAhead, nominationAt } from './ceremony';
import { attendCeremony } from './invitation';
import { skipCeremony } from './stay-away';

/** Opens nothing if the evening has begun or is over. */
export function openInvitation(showId: string): void {
  const show = AWARD_SHOWS.find(({ id }) => id === showId);
  // `find` gives undefined for an id that no show has, so an unknown id ends here as quietly as a
  // night that is no longer ahead.
  if (!show || !isNightAhead(show)) return;
  const nomination = nominationAt(show);
  const title = drawn`${show.name} Ceremony`;
  // The nomination itself decides which card opens, not its title. With an empty title the player
  // still gets the invitation, which then speaks of "your track".
  if (nomination) askModal(title, Invitation, { show, work: nomination.title });
  else showModal(title, NotNominated, { show });
}

/** `work` is the title of the player's first nomination. */
const Invitation = ({ show, work }: { show: AwardShow; work: string }) => (
  <div class="text-center">
    <div
      class="-mx-5 grid place-items-center px-5 pt-7 pb-6"
      style={{ background: _aw(show.id).bg, '--accent': _aw(show.id).accent }}
    >
      <Trophy showId={show.id} size={72} />
      <p class="label mt-5 text-(--accent)">RED CARPET TONIGHT</p>
      <p class="figure mt-2 text-[30px] text-ink">It's Show Time!</p>
    </div>
    <p class="mt-4 text-balance">
      {work
        ? sentence`Nominated for "${<bdi class="font-bold text-ink">{work}</bdi>}".`
        : 'Nominated for your track.'}
      <br />
      The Red Carpet awaits.
    </p>
    <div class="mt-5">
      <MainButton icon="star" onClick={() => attendCeremony(show.id)}>
        Walk the Red Carpet
      </MainButton>
    </div>
    <button
      type="button"
      class="mt-1 min-h-11 w-full text-[14px] active:opacity-60"
      onClick={() => {
        // The button above needs no such call, because `attendCeremony` closes the modal itself,
        // and only once the ceremony has started.
        closeModal();
        skipCeremony(show);
      }}
    >
      Skip Event (Disrespectful)
    </button>
  </div>
);

const NotNominated = ({ show }: { show: AwardShow }) => (
  <div class="text-center">
    <p class="mt-1 text-[44px]" aria-hidden="true">
      😔
    </p>
    <p class="title mt-1 text-ink">Not Nominated</p>
    <p class="mt-2.5 text-balance">
      {sentence`You were not selected for a nomination at ${theShow(show)} this season.`}
    </p>
    <p class="small mt-2 text-balance">Build your streams, buzz, and quality to qualify next year.</p>
    <div class="mt-5">
      <MainButton onClick={closeModal}>OK</MainButton>
    </div>
  </div>
);
