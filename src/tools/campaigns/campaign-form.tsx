import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { priced, whyNotPay } from '../../common/price';
import { formatCompact, formatMoney } from '../../core/format';
import { sameId } from '../../core/ids';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { AmountField } from '../../ui/amount-field';
import { Chip } from '../../ui/chip';
import { DockedPage } from '../../ui/docked-page';
import { Fold } from '../../ui/fold';
import { MainButton } from '../../ui/main-button';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { Tick } from '../../ui/tick';
import { SliderRow } from '../choice/slider-row';
import { MOST_WEEKS, mogulActivateBlueprint, mostForWeek, refuseSixth } from './campaigns';
import { type Climb, climbOf } from './chart-place';
import { type Gain, gainOf } from './gain';
import { INTENSITIES, type Intensity, PLATFORMS, type Platform } from './record';
import { canAfford, weekOfCampaign } from './run-campaigns';
import { isAlbum, targetOf, type Work, workOf, worksToPush } from './target';
import { TargetField } from './target-field';

interface CampaignFormProps {
  /** The album that is chosen at first. */
  album?: number;
  top: ComponentChildren;
  /** Shown above the form. */
  children: ComponentChildren;
}

/** Plans a new campaign, and says what a week of it brings. */
export function CampaignForm({ album, top, children }: CampaignFormProps) {
  const works = worksToPush();
  const first = works.find((work) => isAlbum(work) && sameId(work.id, album)) ?? works[0]!;
  const [target, setTarget] = useState(targetOf(first));
  const [intensity, setIntensity] = useState<Intensity>('Dominant');
  const [platform, setPlatform] = useState<Platform>('All platforms');
  const [typed, setTyped] = useState<number | null>(null);
  const [weeks, setWeeks] = useState(4);
  const weeklyBudget = Math.min(typed ?? 0, mostForWeek());
  const work = workOf(target) ?? first;
  const push = { intensity, platform, weeklyBudget };
  const price = weekOfCampaign(weeklyBudget);
  const { mogulBlueprintCampaigns: beside } = state;
  const start = () => mogulActivateBlueprint({ ...push, target: targetOf(work), weeks, beside });
  return (
    <DockedPage
      title="Campaigns"
      top={top}
      dock={
        <>
          {/* With campaigns above the form, the chosen music may be out of sight. */}
          {beside.length > 0 && <bdi class="small mb-1 block truncate">{work.title}</bdi>}
          <Forecast work={work} gain={gainOf(work, push)} weeklyBudget={weeklyBudget} />
          <MainButton
            obstacle={
              whyNot(refuseSixth) ?? whyNotPay(price) ?? (canAfford(weeklyBudget) ? null : "You're in debt")
            }
            onClick={start}
          >
            {priced('Start campaign', price)}
          </MainButton>
        </>
      }
    >
      {children}
      <TargetField works={works} chosen={work} onChange={(next) => setTarget(targetOf(next))} />
      <SectionTitle title="Every week" aside={sentence`You have ${formatMoney(mostForWeek())}`} />
      <AmountField label="Weekly budget" value={typed} onChange={setTyped} />
      <div class="side-scroll mt-1">
        {budgets().map((dollars) => (
          <Chip key={dollars} isOn={dollars === weeklyBudget} onClick={() => setTyped(dollars || null)}>
            {dollars > 0 ? formatMoney(dollars) : 'Free'}
          </Chip>
        ))}
      </div>
      <SliderRow
        label="For how long"
        shown={weeks === 1 ? '1 week' : sentence`${weeks} weeks`}
        least={1}
        most={MOST_WEEKS}
        value={weeks}
        onChange={setWeeks}
      />
      <Fold title="How hard, and where">
        {() => (
          <>
            <Options
              title="How hard"
              of={INTENSITIES}
              current={intensity}
              brings={(each) => gainOf(work, { ...push, intensity: each })}
              onChange={setIntensity}
            />
            <Options
              title="Where"
              of={PLATFORMS}
              current={platform}
              brings={(each) => gainOf(work, { ...push, platform: each })}
              onChange={setPlatform}
            />
          </>
        )}
      </Fold>
    </DockedPage>
  );
}

/** Whoever only taps the main button pays nothing. These are offered beside it: small, larger and large. */
const budgets = (): number[] => [
  ...new Set([0, ...[0.01, 0.05, 0.2].map((share) => rounded(mostForWeek() * share))]),
];

/** Rounds down to one digit. */
function rounded(dollars: number): number {
  if (dollars < 100) return 0;
  const unit = 10 ** Math.floor(Math.log10(dollars));
  return Math.floor(dollars / unit) * unit;
}

interface OptionsProps<Name extends string> {
  title: string;
  /** How much each choice multiplies what the campaign brings. */
  of: Readonly<Record<Name, number>>;
  current: Name;
  brings: (name: Name) => Gain;
  onChange: (name: Name) => void;
}

const strongestFirst = <Name extends string>(of: Readonly<Record<Name, number>>): Name[] =>
  (Object.entries(of) as [Name, number][]).sort(([, one], [, other]) => other - one).map(([name]) => name);

/** All of them cost the same, so the strongest is chosen at first, and hardly anybody needs to look here. */
const Options = <Name extends string>({ title, of, current, brings, onChange }: OptionsProps<Name>) => (
  <>
    <SectionTitle title={title} />
    {strongestFirst(of).map((name) => (
      <SheetRow
        key={name}
        value={name}
        line={weekly(brings(name))}
        trailing={<Tick isOn={name === current} />}
        onClick={() => onChange(name)}
      />
    ))}
  </>
);

const weekly = (gain: Gain): string =>
  gain.isOut
    ? sentence`+${formatCompact(gain.streams)} streams a week`
    : sentence`+${formatCompact(gain.preSaves)} pre-saves a week`;

interface ForecastProps {
  work: Work;
  gain: Gain;
  weeklyBudget: number;
}

function Forecast({ work, gain, weeklyBudget }: ForecastProps) {
  if (!gain.isOut) {
    return (
      <div class="mb-3">
        <b class="figure block text-[21px]">{weekly(gain)}</b>
        <span class="small mt-1 block">
          {sentence`and ${formatCompact(gain.hype)} hype, for a stronger release.`}
        </span>
      </div>
    );
  }
  const climb = climbOf(work, gain.streams);
  const back = formatMoney(gain.income);
  return (
    <div class="mb-3">
      <b class="figure block text-[21px]">{weekly(gain)}</b>
      <span class="small mt-1 block">
        {climb && <b class="block text-ink">{inWords(climb, work)}</b>}
        {weeklyBudget > 0
          ? sentence`About ${back} of ${formatMoney(weeklyBudget)} comes back.`
          : sentence`About ${back} a week for you.`}
      </span>
    </div>
  );
}

/** What the campaign would have done on last week's chart. */
function inWords({ song, from, to, least }: Climb, work: Work): string {
  if (to === null) return sentence`It takes ${formatCompact(least)} streams to chart.`;
  const who = isAlbum(work) ? song.title : 'This song';
  if (from === null) return sentence`${who} would have been #${to} on the last Hot 100.`;
  if (from === to) return sentence`${who} would have stayed #${to} on the last Hot 100.`;
  return sentence`${who} would have been #${to} on the last Hot 100 instead of #${from}.`;
}
