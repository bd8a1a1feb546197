/*
 * Draws the two cards on which the player deals with a host: one offers ways to get to know them,
 * the other an interview. The cards show prices and gains, while `approachHost` and
 * `doRadioInterview` change the career. Both handlers act first, then close the card and go to the
 * stations tab, so if the action throws, the card stays open.
 */
import { type Price, whyNotPay } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import type { RadioStation } from '../../../data/radio-stations';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { FigureTile } from '../../../ui/figure-tile';
import { ProgressBar } from '../../../ui/progress-bar';
import { SheetRow } from '../../../ui/sheet-row';
import {
  APPROACHES,
  type Approach,
  approachHost,
  doRadioInterview,
  INTERVIEW_RELATION,
  type InterviewGains,
  RADIO_INTERVIEW,
  relationLabel,
  relationWith,
} from './hosts';
import { Decision, HostBadge, Notice } from './pieces';
import { switchRadioTab } from './tuned-in';

/**
 * Shows one cost only: cash if there is some, otherwise energy. Dinner has no cash price and reads
 * `-20 Energy`. An approach that cost both would show just its cash.
 */
const priceOf = ({ cash = 0, energy = 0 }: Price): string =>
  cash > 0 ? `-${formatMoney(cash)}` : `-${energy} Energy`;

/** Ways of getting to know a host. */
export function NetworkCard({ station }: { station: RadioStation }) {
  // A percentage. The bar below takes a fraction, so a relation of 45 reads Acquainted and fills
  // 0.45 of it.
  const relation = relationWith(station);
  const approach = (way: Approach) => {
    approachHost(station, way);
    closeModal();
    switchRadioTab('stations');
  };
  // Each row asks `whyNotPay` about the same price that `approachHost` later pays. It shows the
  // whole range of the gain, such as `+5-10% Rel`; near 100 the amount really added can be
  // smaller, and the toast names that one.
  return (
    <>
      <div class="flex items-center gap-3.5">
        <HostBadge station={station} size={60} />
        <p class="min-w-0">
          <b class="block text-ink">{station.dj}</b>
          <span class="small">
            {station.djTitle} — {station.name}
          </span>
        </p>
      </div>
      <div class="mt-4 rounded-tile bg-riser p-3">
        <p class="flex flex-wrap items-baseline justify-between gap-x-3">
          <span class="label">Relationship</span>
          <b class="text-[13px] text-ink">
            {relation}% — {inSense(relationLabel(relation), 'a host')}
          </b>
        </p>
        <ProgressBar class="mt-2" value={relation / 100} colour={station.accent} label="Relationship" />
        <p class="small mt-2.5">
          Higher relationship = better approval odds and interview unlocks at {INTERVIEW_RELATION}%.
        </p>
      </div>
      <div class="mt-2 text-ink">
        {APPROACHES.map((way) => (
          <SheetRow
            key={way.name}
            icon={way.icon}
            colour={station.accent}
            value={way.name}
            line={way.line}
            obstacle={whyNotPay(way.price(station))}
            trailing={
              <span class="block text-[13px]">
                {priceOf(way.price(station))}
                <span class="small block text-up">+{way.gain.join('-')}% Rel</span>
              </span>
            }
            onClick={() => approach(way)}
          />
        ))}
      </div>
    </>
  );
}

/** An invitation to an interview with the host. */
export function InterviewCard({ station, gains }: { station: RadioStation; gains: InterviewGains }) {
  // Passes on the gains it was given, so the player gets the figures shown on the card. Calling
  // `interviewGains` again here would roll a different relation.
  const goLive = () => {
    doRadioInterview(station, gains);
    closeModal();
    switchRadioTab('stations');
  };
  return (
    <>
      <Notice icon="microphone" colour={station.accent} title="Live On-Air Interview" from={station}>
        {sentence`${station.dj} wants you on the air. Talk about your music, your come-up, your next move.`}
      </Notice>
      <p class="label mt-5 mb-2">What You Get</p>
      <div class="grid auto-cols-fr grid-flow-col gap-2 text-ink">
        <FigureTile label="Buzz" figure={`+${gains.buzz}`} tone="text-up" />
        <FigureTile label="DJ Relation" figure={`+${gains.relation}%`} tone="text-up" />
        <FigureTile label="Energy" figure={`-${RADIO_INTERVIEW.energy}`} />
      </div>
      <Decision no="Pass" yes="Go Live" onYes={goLive} />
    </>
  );
}
