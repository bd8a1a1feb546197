import { useRef } from 'preact/hooks';
import { isBuzzFrozen } from '../../../common/career-guard';
import { inOneLine } from '../../../common/price';
import { energyCost } from '../../../core/energy';
import { formatCompact, formatNumber, theCountry, withSign } from '../../../core/format';
import { open } from '../../../core/page';
import type { FanbaseTiers } from '../../../core/record/career-evolution';
import { whyNot } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { Figure } from '../../../ui/figure';
import { ProgressRing } from '../../../ui/progress-ring';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { RowFigure } from '../../../ui/song-row';
import { fansNow, tiersAt } from '../fanbase';
import { cvtEnsureCareerEvolution } from '../record';
import {
  checkFanActivity,
  cvtFanCommunityAction,
  FAN_ACTIVITIES,
  type FanActivityId,
  fansWonBy,
} from './community';
import { CROWD_SIZE, Crowd } from './crowd';
import css from './fans.module.css';
import { marketsByFans } from './markets';
import { VoiceLine } from './voice-line';
import { voiceOf } from './voices';

interface Tier {
  id: keyof ReturnType<typeof tiersAt>;
  name: string;
  colour: string;
  line: string;
  cheers?: true;
}

/** From the front row to the back. */
const TIERS: readonly Tier[] = [
  {
    id: 'superfans',
    name: 'Superfans',
    colour: '#f472b6',
    line: 'Buy, share and defend every era',
    cheers: true,
  },
  { id: 'core', name: 'Core fans', colour: '#a78bfa', line: 'Listen to most of your releases' },
  { id: 'casual', name: 'Casual listeners', colour: '#60a5fa', line: 'Listen now and then' },
];

/** The artist's fans, and activities for them. */
export function FansPane() {
  const { loyalty } = cvtEnsureCareerEvolution().fanbase;
  const fans = fansNow();
  const tiers = tiersAt(loyalty);
  const parts = TIERS.map((tier) => ({ ...tier, share: tiers[tier.id] / Math.max(1, fans) }));
  const each = Math.ceil(fans / CROWD_SIZE);
  const first = useRef(fans);
  return (
    <>
      <section class={`card mt-1 ${css.house}`}>
        <div class="flex items-start justify-between gap-3 p-4 pb-0">
          <div class="min-w-0 flex-1">
            <h2 class="label">Your fans</h2>
            <Figure size={46} class="mt-2">
              {formatCompact(fans)}
            </Figure>
            <p class="small mt-1">
              {fans === 0
                ? 'No fans yet'
                : each > 1
                  ? sentence`fans · each person here stands for ${formatCompact(each)}`
                  : 'fans'}
            </p>
          </div>
          <Loyalty loyalty={loyalty} />
        </div>
        <div key={fans} class={fans > first.current ? css.joined : undefined}>
          <Crowd
            people={each > 0 ? Math.ceil(fans / each) : 0}
            parts={parts}
            label={parts.map(({ name, share }) => `${name}: ${percent(share)}`).join(', ')}
          />
        </div>
      </section>
      <ul class="card mt-2 py-1">
        {parts.map(({ id, name, colour, line, share }) => {
          const voice = tiers[id] > 0 && voiceOf(id);
          return (
            <li key={id} class="border-line border-b py-3 last:border-0">
              <div class="flex items-center gap-3">
                <span class="min-w-0 flex-1">
                  <b class="block font-[680] leading-tight" style={{ color: colour }}>
                    {name}
                  </b>
                  <span class="small mt-0.5 block">{line}</span>
                </span>
                <span class="text-right">
                  <b class="figure block text-[17px]">{formatCompact(tiers[id])}</b>
                  <span class="small">{percent(share)}</span>
                </span>
              </div>
              {voice && <VoiceLine voice={voice} />}
            </li>
          );
        })}
      </ul>
      <div class="card mt-2 py-1">
        <SheetRow
          icon="earth-americas"
          value="Where they live"
          line={homesOf(fans)}
          chevron
          onClick={() => open('career-regions')}
        />
      </div>
      <SectionTitle title="Spend time with them" />
      {/* The second half of a double tap must not pay again. */}
      <div key={fans} class="card rests-first py-1">
        {(Object.keys(FAN_ACTIVITIES) as FanActivityId[]).map((id) => (
          <Activity key={id} id={id} />
        ))}
      </div>
      <p class="small mt-3">
        Meeting you and hearing new music makes fans loyal. Loyal fans wait longer for your next song before
        they drift away.
      </p>
    </>
  );
}

/** Where most of these fans live: "Most of them in Mexico, Brazil and Ghana". */
function homesOf(fans: number): string {
  const [one, two, three] = marketsByFans();
  if (fans === 0 || !three || three.fans === 0) return 'Regions, countries and campaigns';
  return sentence`Mostly in ${theCountry(one!.name)}, ${theCountry(two!.name)} and ${theCountry(three.name)}`;
}

const percent = (share: number): string => `${Math.round(100 * share)}%`;

const Loyalty = ({ loyalty }: Pick<FanbaseTiers, 'loyalty'>) => (
  <div class="grid justify-items-center gap-1.5">
    <ProgressRing
      size={62}
      thickness={6}
      parts={[{ share: loyalty / 100, colour: 'var(--color-violet-light)' }]}
    >
      <b class="bar-text figure text-[15px]">{Math.round(loyalty)}%</b>
    </ProgressRing>
    <p class="small">Loyalty</p>
  </div>
);

function Activity({ id }: { id: FanActivityId }) {
  const { title, icon, price, loyalty, buzz } = FAN_ACTIVITIES[id];
  const energy = energyCost(price.energy ?? 0);
  const cost = inOneLine(price.cash ? `$${formatNumber(price.cash)}` : '', energy ? `${energy} energy` : '');
  const talk = isBuzzFrozen() ? '' : `buzz +${buzz}`;
  return (
    <SheetRow
      icon={icon}
      value={title}
      line={inOneLine(cost || 'Free', `loyalty +${loyalty}`, talk)}
      obstacle={whyNot(() => checkFanActivity(id))}
      trailing={<RowFigure figure={withSign(fansWonBy(id))} unit="fans" tone="text-up" />}
      onClick={() => cvtFanCommunityAction(id)}
    />
  );
}
