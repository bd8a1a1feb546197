/*
 * Builds the page from which an unreleased album is sent for review, given a pre-save campaign,
 * dropped at once or scheduled. The project is looked up by id and passed down, and the parts
 * derive what they show from it and from the state. Whether a release date lies ahead decides the
 * lower half: a countdown replaces the two launch cards. The cards themselves release nothing;
 * they open a sheet or another view, or start the campaign.
 */
import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { inDollars } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { canComeOut } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { openSheet } from '../../../shell/overlays/sheet';
import { CoverGlow } from '../../../ui/cover-glow';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { Page } from '../../../ui/page';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { textSize } from '../../../ui/text-size';
import { albumCoverOf } from '../../catalog/album-facts';
import { projectWith } from '../../catalog/find';
import { ownSongsOf, projectTrackTotal } from '../../catalog/tracks';
import { isCleared } from '../clearance';
import { cvtScheduledReleaseLabel } from '../release-date';
import { SampleWarning } from '../sample-warning';
import css from './album-release.module.css';
import { albumReleaseEnablePresave, hasCampaign, isPaidFor, PRESAVE_CAMPAIGN, weeksAhead } from './pre-saves';
import { RecordSleeve } from './record-sleeve';
import { ScheduleSheet, SurpriseSheet } from './setup-sheets';

/** The last step before a release: now, or on a date. */
export function ReleaseSetup({ id }: { id: number }) {
  const project = projectWith(id);
  // This is falsy both for a project that wasn't found and for one that can't come out, and the
  // empty state tells the two apart. Checking it also narrows the project's type in the markup,
  // which works only while both are constants.
  const isAhead = project && canComeOut(project);
  return (
    <div class={css.page} id="album-release-fullscreen">
      <CoverGlow src={project && albumCoverOf(project)} />
      <Page title="Release setup">
        {isAhead ? (
          <>
            <Hero project={project} />
            <SampleWarning songs={ownSongsOf(project)} />
            <SectionTitle title="Release actions" />
            <Actions project={project} />
            <p class="small mt-4">
              <b class="text-ink">Important:</b> Pre-save places the album on Soundify's Coming Soon page.
              Surprise Drop releases immediately. Schedule Album Drop lets you choose a future launch week.
            </p>
          </>
        ) : (
          <EmptyState
            icon="compact-disc"
            title={project ? 'This album has been released.' : 'Project not found.'}
          />
        )}
      </Page>
    </div>
  );
}

/**
 * The title is measured in code points, so an emoji stored as two code units counts once. Up to 18
 * get size 30, longer titles get 21.
 */
function Hero({ project }: { project: Project }) {
  const { title, type, timerTotalWeeks } = project;
  const left = weeksAhead(project);
  // The record slides out as the date comes closer, but never less than 0.45. With 2 of 8 weeks
  // left it is 1 - 2 / 8 = 0.75; with 6 left, 0.25 is raised to 0.45. Taking the larger of both
  // counts keeps the fraction at 1 or below when the total is missing or too small.
  const out = left ? Math.max(0.45, 1 - left / Math.max(left, timerTotalWeeks ?? 0)) : 0.45;
  const tracks = projectTrackTotal(project);
  return (
    <section class="text-center" style={{ '--sleeve': 'clamp(112px, 20vh, 168px)' }}>
      <RecordSleeve cover={albumCoverOf(project)} out={out} />
      <h2
        dir="auto"
        class="figure mt-4 leading-[1.1] break-words text-balance"
        style={{ fontSize: textSize([...title].length <= 18 ? 30 : 21) }}
      >
        {title || 'Untitled'}
      </h2>
      <p class="small mt-1.5">
        {type || 'Album'} · {tracks} {tracks === 1 ? 'track' : 'tracks'} · Choose your launch action
      </p>
    </section>
  );
}

/** What can be done before the release, and the release itself. */
function Actions({ project }: { project: Project }) {
  // A campaign is shown as enabled only while there is also a date ahead, so both conditions go
  // into isOn.
  const isDated = weeksAhead(project) > 0;
  return (
    <div class="grid grid-cols-2 gap-2.5">
      <Review project={project} />
      <PreSave project={project} isOn={isDated && hasCampaign(project)} />
      {isDated ? <Countdown project={project} /> : <Launches project={project} />}
    </div>
  );
}

/**
 * A status that isn't listed gives undefined, which leaves the review card open for sending.
 */
const ANSWERS: Partial<Record<string, string>> = { pending: 'Review pending', approved: 'Approved' };

function Review({ project: { id, approvalStatus } }: { project: Project }) {
  // The text for an artist without a label also counts as an answer. It therefore closes the card,
  // since nobody could review the album.
  const answer = state.label.signed ? ANSWERS[approvalStatus ?? ''] : 'Independent — not required';
  return (
    <ActionCard
      icon={answer === 'Approved' ? 'check' : 'headphones'}
      name="Submit for review"
      text="Send the album to your label's A&R team before release."
      footer={answer ?? 'Submit now'}
      isOpen={!answer}
      onClick={() => open('pitchItemToLabel', { kind: 'project', id })}
    />
  );
}

/**
 * The price depends on the payment and not on isOn, so a campaign that is paid for but not running
 * shows no price.
 */
function PreSave({ project, isOn }: { project: Project; isOn: boolean }) {
  const saved = formatCompact(project.presaveCount);
  return (
    <ActionCard
      icon="bookmark"
      name={isOn ? 'Pre-save enabled' : 'Enable pre-save'}
      text={
        isOn
          ? sentence`${saved} fans have pre-saved this album on Soundify. The count grows every game week.`
          : "Put the album on Soundify's Coming Soon page and start collecting pre-saves."
      }
      footer={isOn ? sentence`${saved} pre-saves` : 'Enable campaign'}
      price={isPaidFor(project) ? undefined : inDollars(PRESAVE_CAMPAIGN)}
      isOpen
      onClick={() => albumReleaseEnablePresave(project.id)}
    />
  );
}

function Launches({ project }: { project: Project }) {
  const { id } = project;
  // Launching needs two things: the career must allow a release now, and the project must be
  // cleared. Either one alone closes both cards.
  const isAway = !cvtCareerActionAllowed('release', true);
  const isOpen = isCleared(project) && !isAway;
  // The break is named first, so an album that also lacks approval shows only the break. This text
  // is used only when the cards are closed.
  const closed = isAway ? 'Paused during your break' : 'Approval required';
  return (
    <>
      <ActionCard
        icon="bolt"
        name="Surprise drop"
        text="Release instantly with no announcement or countdown."
        footer={isOpen ? 'Drop without warning' : closed}
        isOpen={isOpen}
        onClick={() => openSheet('Surprise Drop', SurpriseSheet, { id })}
      />
      <ActionCard
        icon="calendar"
        name="Schedule album drop"
        text="Choose how many weeks until the album launches. Active pre-saves continue growing until release."
        footer={isOpen ? 'Choose release date' : closed}
        isOpen={isOpen}
        isMain
        onClick={() => openSheet('Schedule Album Drop', ScheduleSheet, { id })}
      />
    </>
  );
}

interface ActionCardProps {
  icon: string;
  name: string;
  text: string;
  footer: string;
  /** Stands beside the footer. */
  price?: string;
  /**
   * A closed card is a disabled button, so its onClick can't run. The footer has to tell the
   * player why.
   */
  isOpen: boolean;
  isMain?: boolean;
  onClick: () => void;
}

function ActionCard({ icon, name, text, footer, price, isOpen, isMain, onClick }: ActionCardProps) {
  // The main card gets its strong look only while it can be used. Closed, it looks like the
  // others.
  const isBright = isMain && isOpen;
  const tone = isBright ? 'text-white' : 'text-violet-light';
  return (
    <button
      type="button"
      class={`${css.launch} ${isBright ? 'main-button' : css.quiet}`}
      disabled={!isOpen}
      onClick={onClick}
    >
      <Icon name={icon} class={`text-[20px] ${tone}`} />
      <span class="title max-w-full hyphens-auto break-words text-[17px]">{name}</span>
      <span class={isBright ? 'text-small' : 'small'}>{text}</span>
      <span class={`mt-auto pt-1 text-small font-[680] ${tone}`}>
        {footer}
        {price && <span class="small block font-normal">{price}</span>}
      </span>
    </button>
  );
}

/**
 * Actions shows this only with at least one week left, so the division below can't be by zero.
 */
function Countdown({ project }: { project: Project }) {
  const left = weeksAhead(project);
  // Without a stored total, the weeks left stand in for it and the bar starts at 0. With 3 of 4
  // weeks left it shows 1 - 3 / 4 = 0.25.
  const all = Math.max(left, project.timerTotalWeeks ?? 0);
  return (
    <section class="card col-span-2">
      <div class="flex flex-wrap items-end justify-between gap-x-3">
        <div>
          <h3 class="label">Scheduled release</h3>
          <p class="mt-1.5 font-[640]">{cvtScheduledReleaseLabel(project)}</p>
        </div>
        <p class="figure text-[38px]">
          {left}
          <span class="ml-1 text-[15px] text-ink-2">{left === 1 ? 'week' : 'weeks'}</span>
        </p>
      </div>
      <ProgressBar value={1 - left / all} label="Time until the release" class="mt-3 mb-4" />
      <PlainButton danger onClick={() => open('cancelAlbumTimer', { id: project.id })}>
        Cancel scheduled release
      </PlainButton>
    </section>
  );
}
