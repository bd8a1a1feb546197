/*
 * Shows the campaigns screen with two tabs: one with the form and the running, paused and finished
 * campaigns, the other with the library of blueprints. The view holds nothing but the chosen tab;
 * the campaigns come from the shared state, and the buttons change them through functions that
 * redraw the page afterwards.
 */
import { useState } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { Cover } from '../../ui/cover';
import { FigureTile } from '../../ui/figure-tile';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { BlueprintLibrary } from './blueprint-library';
import { CampaignForm } from './campaign-form';
import { mogulDeleteBlueprint, mogulToggleBlueprint } from './campaigns';
import { type BlueprintCampaign, isRunning } from './record';
import { RoundButton } from './round-button';
import { workOf } from './target';

/**
 * Kept as constants so that the type of the current tab is derived from the keys in this list.
 */
const TABS = [
  ['campaigns', 'Campaigns'],
  ['blueprints', 'Blueprints'],
] as const;

/** Campaigns that run every week, and the player's own recipes for promotion. */
export function CampaignsView() {
  const [tab, setTab] = useState<(typeof TABS)[number][0]>('campaigns');
  // Each tab is a whole page of its own, so the switcher is handed to whichever is shown. Changing
  // tabs unmounts the other page, and an unsaved form or draft is lost with it.
  const tabs = <SegmentedTabs label="Campaigns" tabs={TABS} current={tab} onChange={setTab} />;
  if (tab === 'blueprints') return <BlueprintLibrary top={tabs} />;
  return (
    <CampaignForm top={tabs}>
      <Campaigns />
    </CampaignForm>
  );
}

/**
 * Draws nothing for an empty list, so a new player sees the form without a bare heading.
 */
function Campaigns() {
  const { mogulBlueprintCampaigns: all } = state;
  if (all.length === 0) return null;
  return (
    <>
      <SectionTitle title="Your campaigns" />
      <ul aria-label="Your campaigns" class="grid gap-2">
        {all.map((campaign) => (
          <Campaign key={campaign.id} campaign={campaign} />
        ))}
      </ul>
    </>
  );
}

function Campaign({ campaign }: { campaign: BlueprintCampaign }) {
  // The title was copied when the campaign started, while the cover is looked up from the work at
  // each render and may be missing.
  const { id, title, intensity, platform, weeklyBudget, weeksRemaining } = campaign;
  const { totalStreams, totalDemand, active } = campaign;
  // Being switched on is not enough to run. The button goes by the switch alone, the condition by
  // both.
  const runs = isRunning(campaign);
  // A campaign that does not run is paused while it has weeks left and finished at 0, even if it
  // has been switched on again.
  const condition = runs ? 'Running' : weeksRemaining > 0 ? 'Paused' : 'Finished';
  return (
    <li class="card">
      <div class="flex items-center gap-3">
        <Cover src={workOf(campaign)?.coverArt} size={48} />
        <div class="min-w-0 flex-1">
          <b dir="auto" class="line-clamp-2 break-words font-[680] leading-tight">
            {title}
          </b>
          <span class="small block">
            {inSense(intensity, 'of a campaign')} · {platform} ·{' '}
            {sentence`${formatMoney(weeklyBudget)} a week`}
          </span>
          <span class={`small block ${runs ? 'text-up' : ''}`}>
            {condition} · {weeksRemaining === 1 ? '1 week left' : sentence`${weeksRemaining} weeks left`}
          </span>
        </div>
        <RoundButton
          icon={active ? 'pause' : 'play'}
          label={sentence`${active ? 'Pause' : 'Resume'} the campaign for ${title}`}
          onClick={() => mogulToggleBlueprint(id, !active)}
        />
        <RoundButton
          icon="trash"
          label={sentence`Delete the campaign for ${title}`}
          onClick={() => mogulDeleteBlueprint(id)}
        />
      </div>
      <div class="mt-3 grid grid-cols-2 gap-2">
        <FigureTile label="Streams" figure={formatCompact(totalStreams)} />
        <FigureTile label="Demand" figure={formatCompact(totalDemand)} />
      </div>
    </li>
  );
}
