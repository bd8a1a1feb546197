import { useState } from 'preact/hooks';
import { effort, inOneLine, whyNotPay } from '../../../common/price';
import { capitalised, formatMoney } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { FactList } from '../../../ui/fact-list';
import { FigureTile } from '../../../ui/figure-tile';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { AUDITION, performAudition } from '../audition';
import { obstacleOf, productionConflicts } from '../calendar';
import { acceptCinemaContract, isOpen, PACKAGES, type Package, productionFor } from '../contract';
import { offerChance, offerWith } from '../offers';
import type { CastingOffer } from '../record';
import css from './cinema.module.css';
import { inCompact, knownBy, Marquee, Person } from './pieces';
import { SoundtrackRow } from './soundtrack';
import { type Pages, way } from './way';

/** A role of this week: first the audition, and then, if it went well, the contract. */
export function RolePage({ id }: Pages['role']) {
  const offer = offerWith(id);
  useLeaveIfGone(offer);
  if (!offer) return null;
  return isOpen(offer) && !state.activeProduction ? <Contract offer={offer} /> : <Audition offer={offer} />;
}

function Audition({ offer }: { offer: CastingOffer }) {
  const [song, choose] = useState<Song['id'] | null>(null);
  const { id, title, synopsis, character, director, studio, roleName, genre, weeks, result } = offer;
  const conflicts = productionConflicts(offer);
  const chance = offerChance(offer);
  return (
    <div class={css.docked}>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach */}
      <div tabIndex={0} class="-outline-offset-2">
        <ScreenHeader title={<bdi>{title}</bdi>} line={`${roleName} · ${genre}`} />
        <Marquee film={offer}>
          <p class="text-balance">{synopsis}</p>
        </Marquee>
        <div class="px-edge pb-6">
          {conflicts.length > 0 && !offer.auditioned && (
            <div role="note" class="card mt-5 border-down/40!">
              <b class="text-down">Schedule conflict</b>
              {conflicts.map((reason) => (
                <p key={reason} class="mt-1">
                  {reason}
                </p>
              ))}
            </div>
          )}
          <div class="mt-5">
            <Person name={director} line="Director" trailing={knownBy(director)} />
          </div>
          <FactList
            facts={[
              ['Character', character],
              ['Studio', studio],
              ['Salary', formatMoney(offer.baseSalary)],
            ]}
          />
          <SectionTitle title="Production Details" />
          <div class="grid grid-cols-2 gap-2">
            <FigureTile label={inSense('Script', 'of a film')} figure={`${offer.scriptQuality}/100`} />
            <FigureTile label="Budget" figure={inCompact(offer.budget)} />
            <FigureTile label="Schedule" figure={weeks} note="weeks, from next week" />
            <FigureTile label="Distribution" figure={capitalised(offer.distribution)} />
          </div>
          {!offer.auditioned && (
            <>
              <SectionTitle title="Soundtrack Connection" />
              <SoundtrackRow chosen={song} onChoose={choose} />
            </>
          )}
        </div>
      </div>
      <div class={css.dock}>
        {result ? (
          <Verdict offer={offer} />
        ) : (
          <>
            <p class="mb-3 flex items-baseline justify-between">
              <span class="small">Audition forecast</span>
              <b class={`figure text-[21px] ${chance >= 50 ? 'text-up' : ''}`}>{chance}%</b>
            </p>
            <MainButton
              obstacle={obstacleOf(offer) ?? whyNotPay(AUDITION)}
              onClick={() => performAudition(id, song)}
            >
              {inOneLine('Audition', effort(10))}
            </MainButton>
          </>
        )}
      </div>
    </div>
  );
}

const Verdict = ({ offer }: { offer: CastingOffer }) => (
  <>
    <p class="mb-3 text-center">
      <b class="title block">{offer.result === 'rejected' ? 'Not selected' : 'The part was yours'}</b>
      <span class="small mt-1 block text-balance">
        {offer.isSigned
          ? "You've signed on for this film."
          : offer.result === 'rejected'
            ? 'The role went to another performer. The result is saved in your audition history.'
            : "You're filming something else, so someone else will play it."}
      </span>
    </p>
    <MainButton onClick={() => way.goToTab('audition')}>Back to casting</MainButton>
  </>
);

/** Three ways to be paid. */
function Contract({ offer }: { offer: CastingOffer }) {
  const { id, title, roleName, weeks } = offer;
  const { agent } = state;
  const obstacle = obstacleOf(offer);
  const sign = (pack: Package) => {
    acceptCinemaContract(id, pack);
    if (state.activeProduction) way.begin();
  };
  return (
    <>
      <ScreenHeader title="Contract Offer" line="Role landed" />
      <Marquee film={offer}>
        <p>{sentence`You landed ${<b>{roleName}</b>} in ${<bdi class="font-bold">{title}</bdi>}. Pick the deal that fits your risk.`}</p>
      </Marquee>
      <div class="px-edge pb-6">
        <SectionTitle title="Choose Contract" aside={sentence`${weeks} weeks of filming`} />
        {/* They appear where the player has just tapped "Audition". */}
        <div class="rests-first flex flex-col gap-2">
          {(Object.keys(PACKAGES) as Package[]).map((pack) => (
            <Deal key={pack} offer={offer} pack={pack} isOpen={!obstacle} onClick={() => sign(pack)} />
          ))}
        </div>
        {obstacle && <p class="small mt-4 text-center text-down">{obstacle}</p>}
        <p class="small mt-4 text-center">The studio will wait until the end of the week.</p>
        {agent && (
          <p class="small mt-1 text-center">
            {sentence`${agent.name}, your agent, keeps ${agent.cut}% of what you're paid.`}
          </p>
        )}
      </div>
    </>
  );
}

interface DealProps {
  offer: CastingOffer;
  pack: Package;
  isOpen: boolean;
  onClick: () => void;
}

function Deal({ offer, pack, isOpen, onClick }: DealProps) {
  const { salary, backend, billing, sequelOption } = productionFor(offer, pack);
  return (
    <button type="button" disabled={!isOpen} class="card text-start disabled:opacity-50" onClick={onClick}>
      <b class="block font-[680]">
        {PACKAGES[pack].name} · {formatMoney(salary)}
      </b>
      <span class="small mt-1 block">
        {`${backend}% backend · ${billing.toLowerCase()}${billing.endsWith('Billing') ? '' : ' billing'} · ${sequelOption ? 'sequel option' : 'no sequel option'}`}
      </span>
    </button>
  );
}
