import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { inDollars } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { canComeOut, isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { openSheet } from '../../../shell/overlays/sheet';
import { CoverGlow } from '../../../ui/cover-glow';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { textSize } from '../../../ui/text-size';
import { projectWith } from '../../catalog/find';
import { ownSongsOf, projectTrackTotal } from '../../catalog/tracks';
import { isCleared } from '../clearance';
import { cvtScheduledReleaseLabel } from '../release-date';
import { SampleWarning } from '../sample-warning';
import css from './album-release.module.css';
import { albumReleaseEnablePresave, hasCampaign, PRESAVE_CAMPAIGN, weeksAhead } from './pre-saves';
import { isSignedOff } from './readiness';
import { RecordSleeve } from './record-sleeve';
import { ScheduleSheet, SurpriseSheet } from './setup-sheets';

/** The last step before a release: now, or on a date. */
export function ReleaseSetup({ id }: { id: number }) {
  const project = projectWith(id);
  const isAhead = project && canComeOut(project);
  return (
    <div class={css.page} id="album-release-fullscreen">
      <CoverGlow src={project?.coverArt} />
      <ScreenHeader title="Release setup" />
      <div class={`custom-scroll ${css.content}`}>
        {isAhead ? (
          <>
            <Hero project={project} />
            <SampleWarning songs={ownSongsOf(project)} />
            <SectionTitle title="Release actions" />
            <Preparations project={project} />
            {weeksAhead(project) > 0 ? <Countdown project={project} /> : <Launches project={project} />}
          </>
        ) : (
          <EmptyState icon="compact-disc" title={whatBecameOf(project)} />
        )}
      </div>
    </div>
  );
}

function whatBecameOf(project: Project | undefined): string {
  if (!project) return 'Project not found.';
  return isReleased(project) ? 'This album has been released.' : 'This project was scrapped.';
}

function Hero({ project }: { project: Project }) {
  const { title, type, coverArt, timerTotalWeeks } = project;
  const left = weeksAhead(project);
  const out = left ? Math.max(0.45, 1 - left / Math.max(left, timerTotalWeeks ?? 0)) : 0.45;
  const tracks = projectTrackTotal(project);
  return (
    <section class="text-center" style={{ '--sleeve': 'clamp(112px, 20vh, 168px)' }}>
      <RecordSleeve cover={coverArt} out={out} />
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

function Preparations({ project }: { project: Project }) {
  const isDated = weeksAhead(project) > 0;
  const isRunning = hasCampaign(project);
  const saved = formatCompact(project.presaveCount);
  const line = isRunning
    ? sentence`${saved} fans have pre-saved this album on Soundify. The count grows every game week.`
    : "Put the album on Soundify's Coming Soon page and start collecting pre-saves.";
  return (
    <div class="card py-1">
      <Review project={project} />
      <SheetRow
        icon="bookmark"
        value={isRunning ? 'Pre-save enabled' : 'Enable pre-save'}
        line={line}
        trailing={
          isRunning ? (
            <span class="figure text-[20px]">{saved}</span>
          ) : isDated ? (
            <Offer>{inDollars(PRESAVE_CAMPAIGN)}</Offer>
          ) : (
            <span class="small">Needs a date</span>
          )
        }
        onClick={() => albumReleaseEnablePresave(project.id)}
      />
    </div>
  );
}

const ANSWERS = { pending: 'Review pending', approved: 'Approved' } as const;

function Review({ project: { id, approvalStatus } }: { project: Project }) {
  const { signed } = state.label;
  const answer =
    approvalStatus === 'pending' || approvalStatus === 'approved' ? ANSWERS[approvalStatus] : null;
  if (!signed || answer) {
    const line = signed ? answer : 'Independent — not required';
    return (
      <SheetRow
        icon={answer === 'Approved' ? 'check' : 'headphones'}
        value="Submit for review"
        line={line}
        disabled
      />
    );
  }
  return (
    <SheetRow
      icon="headphones"
      value="Submit for review"
      line="Send the album to your label's A&R team before release."
      trailing={<Offer>Submit now</Offer>}
      onClick={() => open('pitchItemToLabel', { kind: 'project', id })}
    />
  );
}

const Offer = ({ children }: { children: string }) => (
  <span class="text-small font-[680] text-violet-light">{children}</span>
);

function Launches({ project }: { project: Project }) {
  const { id } = project;
  const isAway = !cvtCareerActionAllowed('release', true);
  const isOpen = isCleared(project) && !isAway;
  const closed = isAway ? 'Paused during your break' : 'Approval required';
  // A date can be set even if somebody on the album still has to agree.
  const isWaiting = !isSignedOff(project);
  const isPlanned = Boolean(project.rolloutWeeks) || isWaiting;
  return (
    <>
      <div class="mt-2.5 grid grid-cols-2 gap-2.5">
        <Launch
          icon="bolt"
          name="Surprise drop"
          text="Release instantly with no announcement or countdown."
          footer={isOpen && isWaiting ? 'Waiting for sign-off' : isOpen ? 'Drop without warning' : closed}
          isOpen={isOpen && !isWaiting}
          isMain={!isPlanned}
          onClick={() => openSheet('Surprise Drop', SurpriseSheet, { id })}
        />
        <Launch
          icon="calendar"
          name="Schedule album drop"
          text="Choose how many weeks until the album launches. Active pre-saves continue growing until release."
          footer={isOpen ? 'Choose release date' : closed}
          isOpen={isOpen}
          isMain={isPlanned}
          onClick={() => openSheet('Schedule Album Drop', ScheduleSheet, { id })}
        />
      </div>
      <p class="small mt-4">
        <b class="text-ink">Important:</b> Pre-save places the album on Soundify's Coming Soon page. Surprise
        Drop releases immediately. Schedule Album Drop lets you choose a future launch week.
      </p>
    </>
  );
}

interface LaunchProps {
  icon: string;
  name: string;
  text: string;
  footer: string;
  isOpen: boolean;
  /** Highlights the option that fits the album's plan. */
  isMain: boolean;
  onClick: () => void;
}

function Launch({ icon, name, text, footer, isOpen, isMain, onClick }: LaunchProps) {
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
      <span class={`mt-auto pt-1 text-small font-[680] ${tone}`}>{footer}</span>
    </button>
  );
}

function Countdown({ project }: { project: Project }) {
  const left = weeksAhead(project);
  const all = Math.max(left, project.timerTotalWeeks ?? 0);
  return (
    <section class="card mt-2.5">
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
