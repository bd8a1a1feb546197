import { useState } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { RecordSong } from '../../music/catalog/way-on';
import { confirmSheet } from '../../shell/overlays/question';
import { Cover } from '../../ui/cover';
import { DockedPage } from '../../ui/docked-page';
import { EmptyState } from '../../ui/empty-state';
import { Fold } from '../../ui/fold';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { BlueprintLibrary } from './blueprint-library';
import { CampaignForm } from './campaign-form';
import { mogulDeleteBlueprint, mogulToggleBlueprint } from './campaigns';
import type { BlueprintCampaign } from './record';
import { isRunning } from './run-campaigns';
import { workOf, worksToPush } from './target';

const TABS = [
  ['campaigns', 'Campaigns'],
  ['blueprints', 'Blueprints'],
] as const;

/** Campaigns that run every week, and the player's own recipes for promotion before a release. */
export function CampaignsView() {
  const [tab, setTab] = useState<(typeof TABS)[number][0]>('campaigns');
  if (worksToPush().length === 0) {
    return (
      <DockedPage title="Campaigns">
        <NothingToPromote />
      </DockedPage>
    );
  }
  const tabs = <SegmentedTabs label="Campaigns" tabs={TABS} current={tab} onChange={setTab} />;
  if (tab === 'blueprints') return <BlueprintLibrary top={tabs} />;
  return (
    <CampaignForm top={tabs}>
      <Campaigns />
    </CampaignForm>
  );
}

const NothingToPromote = () => (
  <EmptyState icon="music" title="Create something first">
    <p>A campaign needs a song or an album to talk about.</p>
    <RecordSong />
  </EmptyState>
);

/** Campaigns that still have something to do. Those that are over are folded away. */
function Campaigns() {
  const { mogulBlueprintCampaigns: all } = state;
  const past = all.filter(isOver);
  if (all.length === 0) return null;
  return (
    <>
      <ul aria-label="Your campaigns" class="grid gap-2">
        {all
          .filter((campaign) => !isOver(campaign))
          .map((campaign) => (
            <Campaign key={campaign.id} campaign={campaign} />
          ))}
      </ul>
      {past.length > 0 && (
        <Fold title={past.length === 1 ? '1 past campaign' : sentence`${past.length} past campaigns`}>
          {() => (
            <ul class="grid gap-2 pb-2">
              {past.map((campaign) => (
                <Campaign key={campaign.id} campaign={campaign} />
              ))}
            </ul>
          )}
        </Fold>
      )}
      <SectionTitle title="New campaign" />
    </>
  );
}

/** It has run for all of its weeks, or its music is gone. */
const isOver = (campaign: BlueprintCampaign): boolean => campaign.weeksRemaining <= 0 || !workOf(campaign);

function Campaign({ campaign }: { campaign: BlueprintCampaign }) {
  const { id, title, intensity, platform, weeklyBudget, weeksRemaining, totalStreams, totalDemand } =
    campaign;
  const runs = isRunning(campaign);
  const work = workOf(campaign);
  const isPast = isOver(campaign);
  const remove = () => {
    const forget = () => mogulDeleteBlueprint(id);
    if (isPast) forget();
    else
      confirmSheet(sentence`The campaign for ${title} will end. You keep what it has brought.`, forget, {
        title: 'Delete campaign?',
        yesLabel: 'Delete',
      });
  };
  return (
    <li class="card">
      <div class="flex items-center gap-3">
        <Cover src={work?.coverArt} size={48} />
        <div class="min-w-0 flex-1">
          <b dir="auto" class="line-clamp-2 break-words font-[680] leading-tight">
            {title}
          </b>
          <span class="small block">
            {intensity} · {platform} ·{' '}
            {weeklyBudget > 0 ? sentence`${formatMoney(weeklyBudget)} a week` : 'free'}
          </span>
        </div>
        {!isPast && (
          <RoundButton
            icon={runs ? 'pause' : 'play'}
            label={sentence`${runs ? 'Pause' : 'Resume'} the campaign for ${title}`}
            onClick={() => mogulToggleBlueprint(id, !runs)}
          />
        )}
        <RoundButton icon="trash" label={sentence`Delete the campaign for ${title}`} onClick={remove} />
      </div>
      <div class="mt-3 flex items-baseline justify-between gap-3">
        <b class="figure text-[17px]">
          {totalStreams > 0 || totalDemand === 0
            ? sentence`+${formatCompact(totalStreams)} streams`
            : sentence`+${formatCompact(totalDemand)} people waiting`}
        </b>
        <span class={`small ${runs ? 'text-up' : ''}`}>
          {isPast
            ? 'Over'
            : runs
              ? weeksLeft(weeksRemaining)
              : sentence`Paused · ${weeksLeft(weeksRemaining)}`}
        </span>
      </div>
      <ProgressBar value={weeksRun(campaign) / (weeksRun(campaign) + weeksRemaining)} class="mt-2" />
    </li>
  );
}

const weeksLeft = (weeks: number): string => (weeks === 1 ? '1 week left' : sentence`${weeks} weeks left`);

/** About how long it has run: breaks and pauses count, too. */
const weeksRun = ({ createdWeek, lastRunWeek }: BlueprintCampaign): number =>
  lastRunWeek === null ? 0 : 1 + lastRunWeek - createdWeek;

interface RoundButtonProps {
  icon: string;
  label: string;
  onClick: () => void;
}

const RoundButton = ({ icon, label, onClick }: RoundButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="finger grid size-10 shrink-0 place-items-center rounded-full bg-riser text-[13px] text-ink-2 active:text-ink"
    onClick={onClick}
  >
    <Icon name={icon} />
  </button>
);
