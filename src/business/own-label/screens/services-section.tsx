/*
 * Draws the part of the label that serves the player's own music: automatic campaigns, streaming
 * destinations, campaign extras, a desk for boosting released work, and past campaigns. The
 * settings and the history are read from label.playerServices, while the release desk takes songs
 * and projects from the global state. Taps are handed to the functions of the services and
 * delegation modules together with the label. The components hold no state, so what they show
 * comes from those records at each render.
 */
import type { ComponentChildren } from 'preact';
import { isReleased } from '../../../core/record/is-it-out';
import type { OwnedLabel } from '../../../core/record/own-label';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { marketsByItself, SERVICES, TIERS, tierOf } from '../../../sim/model/label-campaign';
import { About } from '../../../ui/about';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { lblToggleAutomation } from '../delegation';
import { lblMoney, lblNum } from '../money-text';
import {
  activePlatforms,
  type CampaignOption,
  campaignOf,
  campaignState,
  lblApplyOwnedLabelToCatalog,
  lblLaunchCatalogCampaign,
  lblSetPlayerCampaignLevel,
  lblTogglePlayerCampaignOption,
  lblTogglePlayerCampaignPlatform,
} from '../services';
import { accentForText } from '../theme';
import css from './label.module.css';
import { LabelIcon, Logo, Panel } from './room';

/**
 * Derived from the SERVICES list, so the list stays the one place where a service is added or
 * removed.
 */
type Service = (typeof SERVICES)[number];

/**
 * Name, icon and brand colour shown for each service key. The Record type demands exactly one
 * entry per service, so a key added to SERVICES fails to compile until it is described here.
 */
const PLATFORMS: Record<Service, readonly [name: string, icon: string, colour: string]> = {
  spotify: ['Soundify', 'circle-play', '#1DB954'],
  apple: ['Tunix', 'music', '#fa233b'],
  tidal: ['Tixdal', 'water', '#00b4d8'],
  soundcloud: ['Soundwave', 'cloud', '#ff7700'],
  youtube: ['VidTube', 'video', '#ff3b30'],
  pulse: ['Pulse', 'heart-pulse', '#ff2d55'],
};

/**
 * The key is both the flag read from playerServices and the argument for the toggle, so the
 * CampaignOption type guards the spelling of both.
 */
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
        <button
          key={key}
          type="button"
          aria-pressed={label.playerServices[key]}
          class="mt-2 flex min-h-12 w-full items-center gap-3 rounded-tile border border-line px-3 text-start"
          onClick={() => lblTogglePlayerCampaignOption(label, key)}
        >
          <b class="min-w-0 flex-1">{what}</b>
          <span class={label.playerServices[key] ? css.accent : 'text-ink-3'}>
            {label.playerServices[key] ? 'Included' : 'Off'}
          </span>
        </button>
      ))}
    </Card>
    <ReleaseDesk label={label} />
    <Card
      title="Imprint metadata"
      line={sentence`Apply ${label.name} to older catalog entries and every in-game streaming service.`}
    >
      <PlainButton onClick={() => lblApplyOwnedLabelToCatalog(label)}>Brand existing catalog</PlainButton>
    </Card>
    <History label={label} />
  </>
);

/**
 * Logo gets a copy of the label with a building as its icon, so the stored icon stays untouched.
 * The building shows just when there is no uploaded logo, since Logo prefers the picture.
 * ServicesSection can use this constant above its declaration because it is read at render time,
 * after the module has loaded.
 */
const Imprint = ({ label }: { label: OwnedLabel }) => (
  <Panel>
    <div class="flex items-center gap-3.5 large-text:flex-wrap">
      <Logo label={{ ...label, iconFa: 'fa-building' }} size={56} />
      <p class="min-w-0 flex-1 large-text:basis-[55%]">
        <span class={`label ${css.accent}`}>Artist Services</span>
        <b dir="auto" class="block break-words text-[17px] leading-tight">
          {label.name}
        </b>
      </p>
      <p class="text-end">
        <span class="small block">Label bank</span>
        <b>{lblMoney(label.bank)}</b>
      </p>
    </div>
    <p class="small mt-3">Your music is distributed and marketed by your own imprint.</p>
  </Panel>
);

/** How large the campaign of each new release is. */
function Campaigns({ label }: { label: OwnedLabel }) {
  // The level picks the highlighted tier below. It stays highlighted and can be changed while
  // automatic campaigns are off, because the tier buttons do not look at isOn.
  const { playerServices: services } = label;
  // Whether campaigns run is asked of the simulation's own rule, not read from the autoMarketing
  // flag that the button toggles. The notice about staff delegation depends on the master switch
  // alone.
  const isOn = marketsByItself(label);
  return (
    <Card
      title="Automatic release campaigns"
      line="New player releases receive label branding and a paid campaign automatically."
      trailing={
        <button
          type="button"
          aria-label={isOn ? 'Automatic release campaigns: ON' : 'Automatic release campaigns: OFF'}
          class={`min-h-11 shrink-0 rounded-full px-4 font-[700] text-[13px] ${isOn ? css.go : 'bg-riser'}`}
          onClick={() => lblToggleAutomation(label, 'autoMarketing')}
        >
          {isOn ? 'ON' : 'OFF'}
        </button>
      }
    >
      {!label.automation.master && (
        <p class="small mb-2 text-gold">Staff delegation is off, so nobody runs campaigns.</p>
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
          <span class="small shrink-0">{sentence`${lblMoney(tier.cost)} base`}</span>
        </button>
      ))}
    </Card>
  );
}

/**
 * Every service gets a button, and the active ones are counted in the corner. An inactive button
 * still carries its brand colour as an inline border, so its border-line class needs the
 * exclamation mark to win over that style.
 */
function Destinations({ label }: { label: OwnedLabel }) {
  // The same list feeds the count and the pressed buttons, so they agree. The 6 in the count is
  // plain text matching the six entries of PLATFORMS; it has to be changed by hand when a service
  // is added or removed.
  const active = activePlatforms(label.playerServices);
  return (
    <Card
      title="Streaming destinations"
      line="Choose where the label team pitches and concentrates each campaign."
      trailing={<b>{`${active.length}/6`}</b>}
    >
      <div class="grid grid-cols-2 gap-2 large-text:grid-cols-1">
        {SERVICES.map((service) => {
          // The colour is used raw for the border but goes through accentForText for the letters.
          const [name, icon, colour] = PLATFORMS[service];
          const isOn = active.includes(service);
          return (
            <button
              key={service}
              type="button"
              aria-pressed={isOn}
              class={`flex min-h-12 items-center gap-2.5 rounded-tile border px-3 font-[680] ${isOn ? '' : 'border-line! opacity-55'}`}
              style={{ color: accentForText(colour), borderColor: colour }}
              onClick={() => lblTogglePlayerCampaignPlatform(label, service)}
            >
              <Icon name={icon} />
              <span>{name}</span>
            </button>
          );
        })}
      </div>
    </Card>
  );
}

interface CardProps {
  title: string;
  line: string;
  /**
   * Sits at the right of the heading, such as the ON/OFF button or the count of destinations.
   */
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

/**
 * Keeps the released works, newest release week first, and cuts the list to most entries. Weeks 3,
 * 9 and 5 with most = 2 give 9 and 5. The filter makes a new array, so the sort that follows does
 * not reorder the songs or projects in the state. Works of the same week keep their order, as sort
 * is stable.
 */
const latest = <Work extends Song | Project>(works: readonly Work[], most: number): Work[] =>
  works
    .filter(isReleased)
    .sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one))
    .slice(0, most);

/**
 * Offers recent projects and singles for another campaign. Each row passes its kind along with the
 * id, since the launch function receives both to tell what is meant, and the id of the work's
 * present campaign, which is undefined when it has none.
 */
function ReleaseDesk({ label }: { label: OwnedLabel }) {
  // Guest features are removed before the cut to six, so they take up no places. Songs with a
  // project are removed after it: if four of the six newest have one, two singles are listed.
  const songs = latest(
    state.songs.filter(({ guestFeature }) => !guestFeature),
    6,
  ).filter(({ project }) => !project);
  // Projects come first, so the cut to eight can only drop singles. With 3 projects and 6 singles
  // there are 9 entries, and the oldest single falls out. The kind also goes into the row's key,
  // which keeps a song and a project with equal ids apart.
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
              <span class="small block">
                {type} · {campaignState(work) || 'No active campaign'}
              </span>
            </p>
            <button
              type="button"
              class="min-h-11 shrink-0 rounded-full bg-riser px-4 text-[13px] font-[680]"
              onClick={() => lblLaunchCatalogCampaign(label, kind, work.id, work.labelCampaign?.id)}
            >
              {campaignOf(work) === 'active' ? 'Boost again' : 'Campaign'}
              <About>
                <bdi>{work.title}</bdi>
              </About>
            </button>
          </li>
        ))}
      </ul>
    </Card>
  );
}

function History({ label }: { label: OwnedLabel }) {
  // The spending is a stored total and not the sum of the rows below, which show at most the first
  // six entries of the history in their stored order.
  const { history, lifetimeSpend } = label.playerServices;
  // Without any campaign the whole card is left out, the spending line included.
  if (history.length === 0) return null;
  return (
    <Card title="Campaign history" line={sentence`${lblMoney(lifetimeSpend)} invested in player releases.`}>
      <ul class="divide-y divide-line">
        {history.slice(0, 6).map(({ id, title, level, week, cost, platforms, tracks }) => (
          <li key={id} class="py-2.5">
            <b class="block truncate">
              <bdi>{title}</bdi> · {tierOf(level).name}
            </b>
            <span class="small">
              {sentence`Week ${lblNum(week)} · ${lblMoney(cost)} · ${platforms.length} platforms · ${tracks === 1 ? '1 track' : `${tracks} tracks`}`}
            </span>
          </li>
        ))}
      </ul>
    </Card>
  );
}
