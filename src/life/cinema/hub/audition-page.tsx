/*
 * Shows the roles of the week under their sections, with acting training at the end. The offers
 * are made once a week and kept, so drawing the page again, for instance after training, shows the
 * same roles.
 */
import { whyNotPay } from '../../../common/price';
import { state } from '../../../core/state';
import { Growing } from '../../../ui/growing';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { COACHING, trainActing } from '../audition';
import { CIN_CASTING_WORLDS, SEQUELS } from '../casting.data';
import { generateOffers } from '../offers';
import { OfferRow, Row } from './pieces';

/**
 * The casting worlds in the order of their list, with the sequels last because they are not one of
 * those worlds.
 */
const SECTIONS = [...CIN_CASTING_WORLDS.map(({ section }) => section), SEQUELS];

export function AuditionPage() {
  const offers = generateOffers();
  // Compares by exact name. An offer whose section is not in SECTIONS would count in the total
  // above but appear in no row.
  const rolesIn = (section: string) => offers.filter((offer) => offer.section === section);
  return (
    <>
      <ScreenHeader title="Cinema" />
      <div class="px-edge">
        <p class="label mt-2">CASTING OFFICE · {offers.length} OPEN ROLES</p>
        <h2 class="figure mt-1.5 text-[26px]">Auditions</h2>
        <p class="mt-2 text-ink-2">
          Browse major cinematic universes, blockbuster franchises, prestige films and returning television
          seasons.
        </p>
        <Growing onePhone={2}>
          {[
            ...SECTIONS.filter((section) => rolesIn(section).length > 0).map((section) => (
              <section key={section}>
                <SectionTitle title={section} />
                <Row>
                  {rolesIn(section).map((offer) => (
                    <OfferRow key={offer.id} offer={offer} />
                  ))}
                </Row>
              </section>
            )),
            <Coach key="coach" />,
          ]}
        </Growing>
      </div>
    </>
  );
}

/**
 * The button gets its obstacle from the same price that training charges, so what it says and what
 * the tap demands agree.
 */
const Coach = () => (
  <>
    <SectionTitle title="Acting development" />
    <div data-each-tap class="card">
      <b class="title">Acting Skill {Math.round(state.actingSkill)}</b>
      <p class="small mt-1 mb-4">Coaching costs 20 energy and improves future auditions.</p>
      <PlainButton obstacle={whyNotPay(COACHING)} onClick={trainActing}>
        TRAIN
      </PlainButton>
    </div>
  </>
);
