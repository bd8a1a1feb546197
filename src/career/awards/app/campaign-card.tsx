/*
 * Shows the campaign for a show's entries, as a card on the page and as a modal where actions are
 * bought. The card needs at least one active entry, and its button checks that again before
 * opening the modal. Both read the campaign through `campaignAt`, and each action row passes its
 * purchase on to `cvtRunAwardCampaign`, so no figures are kept here.
 */
import { formatMoney } from '../../../core/format';
import { Refusal } from '../../../core/refusal';
import { inLanguage } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { showModal } from '../../../shell/overlays/modal';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { SheetRow } from '../../../ui/sheet-row';
import type { AwardShow } from '../award-shows.data';
import {
  CAMPAIGN_ACTIONS,
  type CampaignAction,
  campaignAt,
  campaignDefs,
  cvtRunAwardCampaign,
  keepCampaign,
  timesDone,
} from '../campaign';
import { activeEntries } from '../entries';

const inTheRunning = (show: AwardShow): string => {
  const { length } = activeEntries(show);
  return `${length} active ${length === 1 ? 'entry' : 'entries'}`;
};

/** Lets the player campaign for their entries. */
export function CampaignCard({ show }: { show: AwardShow }) {
  // Without an active entry there is nothing to campaign for, so the card is left out.
  if (activeEntries(show).length === 0) return null;
  const { strength } = campaignAt(show);
  return (
    <section id="cvt-award-campaign-card" class="card mx-edge mt-6">
      <div class="flex items-center gap-3">
        <span class="icon-tile text-gold">
          <Icon name="bullhorn" />
        </span>
        <span class="min-w-0 flex-1">
          <b class="block font-[680]">For Your Consideration</b>
          <span class="small block">{inTheRunning(show)} · campaign affects this season only</span>
        </span>
        <b class="figure text-[24px]">{strength}</b>
      </div>
      <ProgressBar value={strength / 100} class="mt-4 mb-4" />
      <MainButton onClick={() => cvtOpenAwardCampaign(show)}>Open Campaign Center</MainButton>
    </section>
  );
}

function cvtOpenAwardCampaign(show: AwardShow): void {
  // Comes before the check, so it also runs when the player is then refused.
  keepCampaign(show);
  // Asked again at the tap, since the entries may have changed after the card was drawn. The throw
  // keeps the modal from opening.
  if (activeEntries(show).length === 0) {
    throw new Refusal('Submit First', 'Submit eligible work before starting a campaign.');
  }
  showModal(drawn`${show.name} Campaign`, CampaignCenter, { show });
}

function CampaignCenter({ show }: { show: AwardShow }) {
  const campaign = campaignAt(show);
  // `spent` is also the key of the action list. When a purchase raises it, from 0 to 5,000 for
  // example, Preact builds the list anew, and the `rests-first` class applies to fresh elements.
  const { strength, spent } = campaign;
  return (
    <div class="text-ink">
      <p class="label">Campaign strength</p>
      <Figure size={40} class="mt-1.5">
        {`${strength}/100`}
      </Figure>
      <p class="small mt-1.5">
        {inTheRunning(show)} · {formatMoney(spent)} spent
      </p>
      <ProgressBar value={strength / 100} class="mt-3 mb-3" />
      {/* A double tap must not buy a second action. */}
      <div key={spent} class="rests-first">
        {CAMPAIGN_ACTIONS.map((action) => (
          <Action key={action} show={show} action={action} done={timesDone(campaign, action)} />
        ))}
      </div>
      <p class="small mt-3">
        Campaigning improves visibility but never guarantees a nomination or win. Release quality, streams,
        fans and award prestige still decide the result.
      </p>
    </div>
  );
}

/**
 * `done` is how often this action was taken in the campaign, counted by the parent through
 * `timesDone`.
 */
interface ActionProps {
  show: AwardShow;
  action: CampaignAction;
  done: number;
}

function Action({ show, action, done }: ActionProps) {
  // `strength` is what a single action adds, unlike the campaign's total above. With a limit of 3,
  // the row still works at 2 done and is disabled at 3.
  const { name, detail, icon, cash, strength, limit } = campaignDefs[action];
  return (
    <SheetRow
      icon={icon}
      value={name}
      line={
        <>
          {inLanguage(detail)} · {done}/{limit}
          <b class="block text-ink">{`${formatMoney(cash)} · +${strength}`}</b>
        </>
      }
      disabled={done >= limit}
      onClick={() => cvtRunAwardCampaign(show, action)}
    />
  );
}
