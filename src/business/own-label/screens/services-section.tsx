import type { ComponentChildren } from 'preact';
import { formatMoney } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import type { OwnedLabel } from '../../../core/record/own-label';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import {
  campaignLift,
  campaignTerms,
  marketsByItself,
  SERVICES,
  TIERS,
  tierOf,
} from '../../../sim/model/label-campaign';
import { Chip } from '../../../ui/chip';
import { Cover } from '../../../ui/cover';
import { PlainButton } from '../../../ui/plain-button';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { lblToggleAutomation } from '../delegation';
import {
  activePlatforms,
  type CampaignOption,
  campaignOf,
  campaignState,
  checkCatalogCampaign,
  checkUnbranded,
  lblApplyOwnedLabelToCatalog,
  lblLaunchCatalogCampaign,
  lblSetPlayerCampaignLevel,
  lblTogglePlayerCampaignOption,
  lblTogglePlayerCampaignPlatform,
} from '../services';
import css from './label.module.css';
import { LabelIcon, Logo, Panel } from './room';

/** The services with what they pay for 1,000 streams. VidTube counts its own views. */
const NAMES: Record<(typeof SERVICES)[number], readonly [name: string, note: string]> = {
  spotify: ['Soundify', ''],
  apple: ['Tunix', ''],
  tidal: ['Tixdal', ''],
  soundcloud: ['SoundWave', ''],
  youtube: ['VidTube', 'no streams'],
  pulse: ['Pulse', ''],
};

const OPTIONS: readonly (readonly [CampaignOption, string])[] = [
  ['playlistPitch', 'Editorial playlist pitching'],
  ['radioPush', 'Radio and curator outreach'],
  ['socialRollout', 'Social rollout and creator seeding'],
];

/** What the label does for the player's own music. */
export const ServicesSection = ({ label }: { label: OwnedLabel }) => (
  <>
    <Imprint label={label} />
    <Campaigns label={label} />
    <Destinations label={label} />
    <Card title="Campaign services" line="Each service affects the normal weekly stream model.">
      {OPTIONS.map(([key, what]) => (
        <SheetRow
          key={key}
          value={what}
          line={label.playerServices[key] ? 'Included' : 'Off'}
          trailing={
            <Switch
              isOn={label.playerServices[key]}
              label={what}
              onChange={() => lblTogglePlayerCampaignOption(label, key)}
            />
          }
        />
      ))}
    </Card>
    <ReleaseDesk label={label} />
    <Card
      title="Imprint metadata"
      line={sentence`Put ${label.name} on your unreleased music and every in-game streaming service.`}
    >
      <PlainButton obstacle={whyNot(checkUnbranded)} onClick={() => lblApplyOwnedLabelToCatalog(label)}>
        Brand unreleased music
      </PlainButton>
    </Card>
    <History label={label} />
  </>
);

const Imprint = ({ label }: { label: OwnedLabel }) => (
  <Panel>
    <div class="flex items-center gap-3.5 large-text:flex-wrap">
      <Logo label={label} size={56} />
      <p class="min-w-0 flex-1 large-text:basis-[55%]">
        <span class={`label ${css.accent}`}>Artist Services</span>
        <b dir="auto" class="block break-words text-[17px] leading-tight">
          {label.name}
        </b>
      </p>
      <p class="text-end">
        <span class="small block">Label bank</span>
        <b>{formatMoney(label.bank)}</b>
      </p>
    </div>
    <p class="small mt-3">Your music is distributed and marketed by your own imprint.</p>
  </Panel>
);

/** How large the campaign of each new release is. */
function Campaigns({ label }: { label: OwnedLabel }) {
  const { playerServices: services, automation } = label;
  const unmastered = !automation.master;
  return (
    <Card
      title="Automatic release campaigns"
      line="New player releases receive label branding and a paid campaign automatically."
      trailing={
        <Switch
          isOn={marketsByItself(label)}
          label="Automatic release campaigns"
          onChange={() => lblToggleAutomation(label, unmastered ? 'master' : 'autoMarketing')}
        />
      }
    >
      {unmastered && (
        <p class="small mb-2 text-gold">
          Staff delegation is off, so nobody runs campaigns. This turns it on.
        </p>
      )}
      {TIERS.map((tier) => (
        <button
          key={tier.key}
          type="button"
          aria-pressed={tier.key === services.level}
          class={`mt-2 flex w-full items-center gap-3 rounded-tile border p-2.5 text-start large-text:flex-wrap ${tier.key === services.level ? 'border-violet bg-violet-soft' : 'border-line'}`}
          onClick={() => lblSetPlayerCampaignLevel(label, tier.key)}
        >
          <LabelIcon icon={tier.icon} color="var(--accent-ink)" />
          <span class="min-w-0 flex-1 large-text:basis-[55%]">
            <b class="block">{tier.name}</b>
            <span class="small block">{sentence`${tier.desc} · ${tier.weeks} weeks`}</span>
          </span>
          <span class="small shrink-0 text-end">
            <b class="block text-ink">
              {sentence`+${Math.round(100 * campaignLift(campaignTerms(label, tier)))}% streams`}
            </b>
            {sentence`${formatMoney(tier.cost)} base`}
          </span>
        </button>
      ))}
    </Card>
  );
}

function Destinations({ label }: { label: OwnedLabel }) {
  const active = activePlatforms(label.playerServices);
  return (
    <Card
      title="Streaming destinations"
      line="Choose where the label team pitches and concentrates each campaign."
      trailing={<b>{`${active.length}/6`}</b>}
    >
      <div class="flex flex-wrap gap-2">
        {SERVICES.map((service) => (
          <Chip
            key={service}
            isOn={active.includes(service)}
            onClick={() => lblTogglePlayerCampaignPlatform(label, service)}
          >
            {NAMES[service][0]}
          </Chip>
        ))}
      </div>
      <p class="small mt-3">
        With all of them chosen, none gets more than the others. VidTube counts views, so it changes nothing.
      </p>
    </Card>
  );
}

interface CardProps {
  title: string;
  line: string;
  trailing?: ComponentChildren;
  children: ComponentChildren;
}

const Card = ({ title, line, trailing, children }: CardProps) => (
  <Panel>
    <div class="mb-3 flex items-start gap-3">
      <p class="min-w-0 flex-1">
        <b class="block">{title}</b>
        <span class="small block">{line}</span>
      </p>
      {trailing}
    </div>
    {children}
  </Panel>
);

const latest = <Work extends Song | Project>(works: readonly Work[], most: number): Work[] =>
  works
    .filter(isReleased)
    .sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one))
    .slice(0, most);

function ReleaseDesk({ label }: { label: OwnedLabel }) {
  const songs = latest(
    state.songs.filter(({ guestFeature }) => !guestFeature),
    6,
  ).filter(({ project }) => !project);
  const works = [
    ...latest(state.projects, 3).map((work) => ({
      kind: 'project' as const,
      work,
      type: work.type || 'Album',
    })),
    ...songs.map((work) => ({ kind: 'song' as const, work, type: 'Single' })),
  ].slice(0, 8);
  return (
    <Card title="Release desk" line="Run another campaign on a released single or project.">
      {works.length === 0 && <p class="small">Released music will appear here.</p>}
      <ul class="divide-y divide-line">
        {works.map(({ kind, work, type }) => (
          <li key={`${kind} ${work.id}`} class="flex items-center gap-3 py-2.5">
            <Cover src={work.coverArt} size={44} />
            <p class="min-w-0 flex-1">
              <b dir="auto" class="block truncate">
                {work.title}
              </b>
              <span class="small block">{`${type} · ${campaignState(work) || 'No active campaign'}`}</span>
            </p>
            <button
              type="button"
              class={`min-h-11 shrink-0 rounded-full bg-riser px-4 text-[13px] font-[680] ${whyNot(() => checkCatalogCampaign(label, kind, work.id)) ? 'opacity-50' : ''}`}
              onClick={() => lblLaunchCatalogCampaign(label, kind, work.id, work.labelCampaign?.id)}
            >
              {campaignOf(work) === 'active' ? 'Boost again' : 'Campaign'}
            </button>
          </li>
        ))}
      </ul>
    </Card>
  );
}

function History({ label }: { label: OwnedLabel }) {
  const { history, lifetimeSpend } = label.playerServices;
  if (history.length === 0) return null;
  return (
    <Card
      title="Campaign history"
      line={sentence`${formatMoney(lifetimeSpend)} invested in player releases.`}
    >
      <ul class="divide-y divide-line">
        {history.slice(0, 6).map(({ id, title, level, week, cost, platforms, tracks }) => (
          <li key={id} class="py-2.5">
            <b dir="auto" class="block truncate">
              {`${title} · ${tierOf(level).name}`}
            </b>
            <span class="small">
              {sentence`Week ${week} · ${formatMoney(cost)} · ${platforms.length} platforms · ${tracks === 1 ? '1 track' : `${tracks} tracks`}`}
            </span>
          </li>
        ))}
      </ul>
    </Card>
  );
}
