import { effort, inOneLine, whyNotPay } from '../../../common/price';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { Growing } from '../../../ui/growing';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { fits } from '../calendar';
import { CIN_CASTING_WORLDS, SEQUELS } from '../casting.data';
import { COACHING, checkCoach, trainActing } from '../coaching';
import { generateOffers } from '../offers';
import type { CastingOffer } from '../record';
import { Busy, OfferRow, Row } from './pieces';

const SECTIONS = [...CIN_CASTING_WORLDS.map(({ section }) => section), SEQUELS];

export function AuditionPage() {
  const offers = generateOffers();
  const rolesIn = (section: string) => offers.filter((offer) => offer.section === section);
  return (
    <>
      <ScreenHeader title="Auditions" />
      <div class="px-edge">
        <p class="label">CASTING OFFICE · {offers.length} OPEN ROLES</p>
        <p class="mt-2 text-ink-2">
          Browse major cinematic universes, blockbuster franchises, prestige films and returning television
          seasons.
        </p>
        <Busy />
        <Growing onePhone={2}>
          {[
            ...SECTIONS.filter((section) => rolesIn(section).length > 0).map((section) => (
              <Roles key={section} title={section} roles={rolesIn(section)} />
            )),
            <Coach key="coach" />,
          ]}
        </Growing>
      </div>
    </>
  );
}

function Roles({ title, roles }: { title: string; roles: readonly CastingOffer[] }) {
  // Roles for which the player has time come first.
  const inOrder = [...roles.filter(fits), ...roles.filter((offer) => !fits(offer))];
  return (
    <section>
      <SectionTitle title={title} />
      <Row>
        {inOrder.map((offer) => (
          <OfferRow key={offer.id} offer={offer} />
        ))}
      </Row>
    </section>
  );
}

function Coach() {
  const skill = Math.round(state.actingSkill);
  return (
    <>
      <SectionTitle title="Acting development" />
      <div class="card">
        <p class="flex items-baseline justify-between gap-3">
          <b class="font-[680]">Acting Skill</b> <b class="figure text-[23px]">{skill}</b>
        </p>
        <ProgressBar value={skill / 100} class="my-3" />
        {skill < 100 && (
          <>
            <p class="small mb-4">
              {effort(20)
                ? 'Coaching costs 20 energy and improves future auditions.'
                : 'Your coach has time once a week. Training improves future auditions.'}
            </p>
            <PlainButton obstacle={whyNot(checkCoach) ?? whyNotPay(COACHING)} onClick={trainActing}>
              {inOneLine('Train', effort(20))}
            </PlainButton>
          </>
        )}
      </div>
    </>
  );
}
