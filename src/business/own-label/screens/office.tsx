/*
 * Shows one of six sections of a label's office under a strip of chips. The chosen section is held
 * in _lblOfficeSection: a chip sets it, useLive reads it, and BODIES turns it into the component
 * to draw. Projects, the discography and the activity feed are drawn here from the label's own
 * lists, and the other three are imported. Items are opened by id or name, and releasing a project
 * early is the one step here that calls for a change to the label's work.
 */
import { useRef } from 'preact/hooks';
import { counted } from '../../../common/counted';
import { open } from '../../../core/page';
import type { LabelRelease, OwnedLabel } from '../../../core/record/own-label';
import { sentence } from '../../../i18n/sentence';
import { Avatar } from '../../../ui/avatar';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { useLive } from '../../../ui/use-live';
import { useChosenInView } from '../../../ui/when-laid-out';
import { _lblOfficeSection, delivered, type OfficeSection, showTab } from '../desk';
import { lblNum } from '../money-text';
import { donePart, lblRushProject, projectOf, STAGES } from '../projects';
import { FinanceSection } from './finance-section';
import css from './label.module.css';
import { ChoiceChip, GoButton, LabelIcon, Panel, qualityTone, ReleasePlaque } from './room';
import { ServicesSection } from './services-section';
import { SettingsSection } from './settings-section';

/**
 * The chips follow this order. The id 'studio' here means the projects section of the office, not
 * the studio tab of the dock, which is why showTab('office', 'studio') leads to projects.
 */
const SECTIONS: readonly (readonly [OfficeSection, string])[] = [
  ['studio', 'Projects'],
  ['disc', 'Discography'],
  ['services', 'Your Artist'],
  ['finance', 'Finance'],
  ['feed', 'Activity'],
  ['settings', 'Settings'],
];

/**
 * Names Projects, Discography and Feed before they are written, which works because function
 * declarations are hoisted. As const arrow functions they would throw when the module loads. Each
 * body gets the label and nothing else.
 */
const BODIES = {
  studio: Projects,
  disc: Discography,
  services: ServicesSection,
  finance: FinanceSection,
  feed: Feed,
  settings: SettingsSection,
};

export function Office({ label }: { label: OwnedLabel }) {
  const section = useLive(_lblOfficeSection);
  const Body = BODIES[section];
  const chips = useRef<HTMLDivElement>(null);
  // The strip scrolls sideways, and the section can also be set from elsewhere, as by the bank
  // figure in the header, so the hook is given both the strip and the chosen section.
  useChosenInView(chips, section);
  return (
    <>
      <div ref={chips} class="side-scroll pt-1 pb-1">
        {SECTIONS.map(([id, name]) => (
          <ChoiceChip key={id} isOn={id === section} onClick={() => _lblOfficeSection.set(id)}>
            {name}
          </ChoiceChip>
        ))}
      </div>
      <Body label={label} />
    </>
  );
}

function Projects({ label }: { label: OwnedLabel }) {
  // With nobody signed there is no one to commission, so the whole section becomes a pointer to
  // the place where artists are found.
  if (label.roster.length === 0) {
    return (
      <Panel>
        <EmptyState icon="compact-disc" title="Nothing in the studio">
          <p>Sign artists before you can commission work.</p>
          <GoButton onClick={() => open('label-dept', { dept: 'anr' })}>Open A&R</GoButton>
        </EmptyState>
      </Panel>
    );
  }
  // Artists are matched to projects by name. The name is also the list key and the argument for a
  // commission, so two artists on one roster must not share it.
  const idle = label.roster.filter(({ name }) => !projectOf(label, name));
  // Work that waits for the player comes first, then work in progress, then artists who are free.
  // Projects at the stage 'ready' are kept out of the second list, as the cards from delivered
  // already stand above it.
  return (
    <>
      {delivered(label).map(({ id, title, artistName, formatName, tracks, cover }) => (
        <Panel key={id}>
          <div class="flex items-center gap-3.5">
            <Cover src={cover} size={72} />
            <p class="min-w-0 flex-1">
              <span class={`label ${css.accent}`}>Delivered</span>
              <b class="block truncate text-[17px]">{title}</b>
              <span class="small block truncate">
                {artistName} • {formatName} • {counted(tracks, 'track')}
              </span>
            </p>
          </div>
          <div class="mt-3">
            <GoButton onClick={() => open('reviewLabelProject', { id })}>Review Delivery</GoButton>
          </div>
        </Panel>
      ))}
      {label.projects
        .filter(({ stage }) => stage !== 'ready')
        .map((project) => (
          <AtWork key={project.id} label={label} project={project} />
        ))}
      {idle.length > 0 && (
        <Panel>
          <h2 class="label">Available Artists</h2>
          <ul class="mt-1 divide-y divide-line">
            {idle.map((artist) => (
              <li key={artist.name}>
                <button
                  type="button"
                  class="flex min-h-16 w-full items-center gap-3 py-2 text-start"
                  onClick={() => open('commissionForLabel', { artist: artist.name })}
                >
                  <Avatar name={artist.name} picture={artist.img} size={44} />
                  <span class="min-w-0 flex-1">
                    <b class="block truncate">{artist.name}</b>
                    <span class="small">{sentence`Idle • ${Math.floor(artist.mood)}% morale`}</span>
                  </span>
                  <b class={`small ${css.accent}`}>Commission</b>
                </button>
              </li>
            ))}
          </ul>
        </Panel>
      )}
    </>
  );
}

function AtWork({ label, project }: { label: OwnedLabel; project: OwnedLabel['projects'][number] }) {
  const { id, title, artistName, artistImg, formatName, stage } = project;
  // donePart gives a fraction, rounded here to whole percent. What is left is taken from the
  // rounded figure, so the two add up to 100 on screen: 0.634 shows 63% done and 37% unfinished.
  // At 0.996 the display reaches 100%, and the button drops its warning.
  const done = Math.round(100 * donePart(project));
  const left = 100 - done;
  // The project is rushed before the review opens, because the review gets only the id and should
  // find the project as the rush left it.
  const rush = () => {
    lblRushProject(label, id);
    open('reviewLabelProject', { id });
  };
  return (
    <Panel>
      <div class="flex items-center gap-3.5">
        <Avatar name={artistName} picture={artistImg} size={52} />
        <p class="min-w-0 flex-1">
          <b class="block truncate">{title}</b>
          <span class="small block truncate">
            {artistName} • {formatName} • {STAGES[stage]}
          </span>
        </p>
        <b>{done}%</b>
      </div>
      <ProgressBar value={done / 100} colour="var(--accent)" class="my-3" />
      <PlainButton onClick={rush}>
        {left > 0 ? sentence`Release Now — ships ${left}% unfinished` : 'Release Now'}
      </PlainButton>
    </Panel>
  );
}

function Discography({ label }: { label: OwnedLabel }) {
  const { releases } = label;
  if (releases.length === 0) {
    return (
      <Panel>
        <EmptyState icon="record-vinyl" title="Nothing released yet">
          <p>Commission a project and approve it when it lands.</p>
          <GoButton onClick={() => showTab('office', 'studio')}>Open Projects</GoButton>
        </EmptyState>
      </Panel>
    );
  }
  // Having no starting value, reduce would throw on an empty list, so the early return above has
  // to stay. Only a strictly higher quality replaces the current best: with 70, 88 and 88 the
  // first 88 is named.
  const best = releases.reduce((one, other) => (other.quality > one.quality ? other : one));
  // Counts different names, so three releases by two artists give 2.
  const artists = new Set(releases.map(({ artistName }) => artistName)).size;
  // toReversed makes a copy, so the last release in the record is drawn first while label.releases
  // keeps its order. Reversing in place would flip the record on every render.
  return (
    <>
      <Panel>
        <h2 class="label">Catalogue</h2>
        <p class="figure mt-2 text-[34px]">{releases.length}</p>
        <div class="mt-4 grid grid-cols-3 gap-2">
          <FigureTile
            label="Total streams"
            figure={lblNum(releases.reduce((sum, { totalStreams }) => sum + totalStreams, 0))}
          />
          <FigureTile label="Best rated" figure={best.quality} note={best.title} />
          <FigureTile label="Artists" figure={artists} />
        </div>
      </Panel>
      <ul class="mt-2 divide-y divide-line">
        {releases.toReversed().map((release) => (
          <li key={release.id}>
            <Release release={release} />
          </li>
        ))}
      </ul>
    </>
  );
}

function Release({ release }: { release: LabelRelease }) {
  const { id, title, artistName, cover, icon, formatName, totalStreams, week, quality } = release;
  // The whole row is one button, so its lines are spans styled as blocks: HTML does not allow
  // paragraphs inside a button.
  return (
    <button
      type="button"
      class="flex min-h-17 w-full items-center gap-3 py-2.5 text-start"
      onClick={() => open('label-release', { id })}
    >
      <Cover src={cover} size={52} />
      <span class="min-w-0 flex-1">
        <b class="block truncate">{title}</b>
        <span class="label block truncate">{artistName}</span>
        <span class={`${css.facts} mt-1.5`}>
          <span>
            <Icon name={icon} /> {formatName}
          </span>
          <span>{sentence`${lblNum(totalStreams)} streams`}</span>
          <ReleasePlaque release={release} />
        </span>
      </span>
      <span class="text-end">
        <span class="label block">WK {week}</span>
        <b class={qualityTone(quality)}>{quality}</b>
      </span>
    </button>
  );
}

function Feed({ label }: { label: OwnedLabel }) {
  if (label.feed.length === 0) {
    return (
      <Panel>
        <EmptyState icon="rss" title="Nothing yet">
          Reports from your departments land here every week.
        </EmptyState>
      </Panel>
    );
  }
  // The feed is drawn from its end, but the keys count from its start: with five entries the top
  // one has key 5 and the bottom one key 1. An entry added at the end becomes 6 and the others
  // keep their keys, so their elements are reused. This holds as long as nothing is removed from
  // the front. An entry with an empty colour takes the accent ink.
  return (
    <ul class="mt-2 divide-y divide-line">
      {label.feed.toReversed().map(({ icon, color, title, body, week }, place) => (
        <li key={label.feed.length - place} class="flex gap-3 py-3">
          <LabelIcon icon={icon} color={color || 'var(--accent-ink)'} />
          <p class="min-w-0 flex-1">
            <b class="block">{title}</b>
            <span class="small block">{body}</span>
            <span class="label mt-1 block">{sentence`Week ${week}`}</span>
          </p>
        </li>
      ))}
    </ul>
  );
}
