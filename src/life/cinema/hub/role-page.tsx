/*
 * Takes the player through one casting offer, from the audition to the contract. `RolePage` looks
 * the offer up on each render and picks the screen: a fresh rejection comes first, then the
 * contract if the offer is open and nothing is being filmed, and otherwise the audition.
 * `Audition` reports a rejection upwards, and leaves other outcomes to the checks of the next
 * render. `Contract` draws a `Deal` for each of the `PACKAGES`, and moves on once signing has led
 * to an active production.
 */
import { useState } from 'preact/hooks';
import { whyNotPay } from '../../../common/price';
import { capitalised, formatMoney } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { goBack } from '../../../shell/router/path';
import { EmptyState } from '../../../ui/empty-state';
import { FactList } from '../../../ui/fact-list';
import { FigureTile } from '../../../ui/figure-tile';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { AUDITION, performAudition, songsToOffer } from '../audition';
import { productionConflicts } from '../calendar';
import { acceptCinemaContract, isOpen, PACKAGES, type Package, productionFor } from '../contract';
import { offerChance, offerWith } from '../offers';
import type { CastingOffer } from '../record';
import { Marquee, resultOf } from './pieces';
import { SoundtrackField } from './soundtrack';
import { type Pages, way } from './way';

/** A role of this week: first the audition, and then, if it went well, the contract. */
export function RolePage({ id }: Pages['role']) {
  const offer = offerWith(id);
  // Kept in this component and not in the offer, so it is lost when the page is left. On a later
  // visit the offer alone decides what is shown.
  const [isRejected, reject] = useState(false);
  // As a hook, this has to run before any of the returns below.
  useLeaveIfGone(offer);
  if (!offer) return null;
  // Tested first, so that the player sees the decision. Otherwise the page would go straight on to
  // the checks below.
  if (isRejected) return <Rejection />;
  // An active production holds the contract back: even an open offer then shows the audition
  // screen, with its conflicts and obstacles.
  if (isOpen(offer) && !state.activeProduction) return <Contract offer={offer} />;
  return <Audition offer={offer} onRejected={() => reject(true)} />;
}

interface AuditionProps {
  offer: CastingOffer;
  /**
   * Called when the audition ends in a rejection. The parent then replaces this screen with
   * `Rejection`.
   */
  onRejected: () => void;
}

/**
 * Keeps the chosen song until the player auditions, and then passes it on with the offer's id. Two
 * things can stand in the way: a schedule conflict disables the button, and `obstacle` gives a
 * reason. For that reason, an earlier result of this offer goes before the price, since
 * `whyNotPay` is asked only if `resultOf` has nothing to say.
 */
function Audition({ offer, onRejected }: AuditionProps) {
  // Null means no song, which is also how the form starts.
  const [song, choose] = useState<Song['id'] | null>(null);
  const { id, title, synopsis, character, director, studio, roleName, genre, weeks } = offer;
  // Serves both as the list of reasons on the page and as the lock on the button, so the two can't
  // disagree.
  const conflicts = productionConflicts(offer);
  const read = () => {
    // Just the rejection needs a call. The parent keeps it as a flag, while `isOpen` is asked
    // again on the next render.
    if (performAudition(id, song) === 'rejected') onRejected();
  };
  return (
    <>
      <ScreenHeader title={<bdi>{title}</bdi>} line={`${roleName} · ${genre}`} />
      <Marquee film={offer}>
        <p class="text-balance">{synopsis}</p>
      </Marquee>
      <div class="px-edge pb-6">
        <div class="mt-5">
          <FactList
            facts={[
              ['Character', character],
              ['Director', director],
              ['Studio', studio],
              ['Audition forecast', `${offerChance(offer)}%`, 'up'],
            ]}
          />
        </div>
        <SectionTitle title="Production Details" />
        <div class="grid grid-cols-2 gap-2">
          <FigureTile label={inSense('Script', 'of a film')} figure={`${offer.scriptQuality}/100`} />
          <FigureTile label="Budget" figure={formatMoney(offer.budget)} />
          <FigureTile label="Schedule" figure={`${weeks} weeks`} />
          <FigureTile label={inSense('Distribution', 'of a film')} figure={capitalised(offer.distribution)} />
        </div>
        {conflicts.length > 0 && (
          <div role="note" class="card mt-5 border-down/40!">
            <b class="text-down">Schedule conflict</b>
            {conflicts.map((reason) => (
              <p key={reason} class="mt-1">
                {reason}
              </p>
            ))}
          </div>
        )}
        <div class="mt-5 mb-6">
          <SoundtrackField id="cin-audition-song" songs={songsToOffer()} chosen={song} onChoose={choose} />
        </div>
        <MainButton
          disabled={conflicts.length > 0}
          obstacle={resultOf(offer) || whyNotPay(AUDITION)}
          onClick={read}
        >
          AUDITION · 10 ENERGY
        </MainButton>
      </div>
    </>
  );
}

/**
 * Needs no offer, since the text doesn't name the role.
 */
const Rejection = () => (
  <>
    <ScreenHeader title="Casting Decision" line="AUDITION RESULT" />
    <div class="px-edge">
      <EmptyState icon="envelope" title="Not selected">
        The role went to another performer. The result is saved in your audition history.
      </EmptyState>
      <MainButton onClick={goBack}>BACK TO CASTING</MainButton>
    </div>
  </>
);

/** Three ways to be paid. */
function Contract({ offer }: { offer: CastingOffer }) {
  const { id, title, roleName } = offer;
  const sign = (pack: Package) => {
    acceptCinemaContract(id, pack);
    // Signing may end without a production, so the state is checked afterwards. Without one, the
    // player stays with the deals.
    if (state.activeProduction) way.begin();
  };
  // The deals follow the key order of `PACKAGES`, and a package added there gets its button here
  // without further work.
  return (
    <>
      <ScreenHeader title="Contract Offer" line="ROLE LANDED" />
      <Marquee film={offer}>
        <p>{sentence`You landed ${<b>{roleName}</b>} in ${<bdi class="font-bold">{title}</bdi>}. Pick the deal that fits your risk.`}</p>
      </Marquee>
      <div class="px-edge pb-6">
        <SectionTitle title="Choose Contract" />
        {/* They appear where the player has just tapped "Audition". */}
        <div class="rests-first flex flex-col gap-2">
          {(Object.keys(PACKAGES) as Package[]).map((pack) => (
            <Deal key={pack} offer={offer} pack={pack} onClick={() => sign(pack)} />
          ))}
        </div>
      </div>
    </>
  );
}

interface DealProps {
  offer: CastingOffer;
  pack: Package;
  onClick: () => void;
}

/**
 * Asks `productionFor` what this package would make of the offer, so the player sees salary,
 * backend, billing and sequel option before signing. Drawing a deal signs nothing. That is left to
 * `onClick`.
 */
function Deal({ offer, pack, onClick }: DealProps) {
  const { salary, backend, billing, sequelOption } = productionFor(offer, pack);
  // The word "billing" is added only where it isn't there yet: "Top Billing" would become "top
  // billing", and "Lead" would become "lead billing". The ending is tested before the text is put
  // in lower case, so its capital B counts.
  return (
    <button type="button" class="card text-start" onClick={onClick}>
      <b class="block font-[680]">
        {PACKAGES[pack].name} · {formatMoney(salary)}
      </b>
      <span class="small mt-1 block">
        {`${backend}% backend · ${billing.toLowerCase()}${billing.endsWith('Billing') ? '' : ' billing'} · ${sequelOption ? 'sequel option' : 'no sequel option'}`}
      </span>
    </button>
  );
}
