/*
 * Renders the dashboard of an owned label, with the things that need an answer on top and the
 * figures underneath. Desk works out the delivered projects and the cut of the inbox on each
 * render and hands them down. The smaller components keep no state of their own: they derive their
 * figures from the label, the global state or the standing functions as they draw. Clicks lead out
 * through open, lblOpenDecision and the two bank-card functions.
 */
import { counted } from '../../../common/counted';
import { open } from '../../../core/page';
import type { LabelDecision, LabelProject, OwnedLabel } from '../../../core/record/own-label';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { delivered, lblOpenDecision } from '../desk';
import { artistNamed } from '../inbox';
import { lblWeeklyLedger } from '../money';
import { lblMgmt, lblStaffCap } from '../standing';
import { openDeposit, openWithdrawal } from './bank-card';
import css from './label.module.css';
import { LabelIcon, MoodWord, Panel } from './room';
import { Statement } from './statement';

/** The desk has room for so many cards. The others wait. */
const ON_DESK = 4;

/** The desk: whatever waits for the player comes first, and figures below. */
export function Desk({ label }: { label: OwnedLabel }) {
  // Delivered projects are not cut to ON_DESK: ten finished projects give ten rows, while ten
  // inbox entries give four cards. Either panel disappears completely when its list is empty.
  const ready = delivered(label);
  // Takes entries from the front of the inbox, so the order of label.inbox decides which ones are
  // seen. The heading counts this cut list: with seven entries in the inbox it says 4.
  const cards = label.inbox.slice(0, ON_DESK);
  return (
    <>
      {ready.length > 0 && (
        <Panel>
          <h2 class="label">Delivered — Awaiting Approval</h2>
          <p class="title mt-1.5">{sentence`${counted(ready.length, 'project')} ready`}</p>
          {ready.map((project) => (
            <Delivered key={project.id} project={project} />
          ))}
        </Panel>
      )}
      {cards.length > 0 && (
        <Panel>
          <h2 class="label">Awaiting Your Call</h2>
          <p class="title mt-1.5">{sentence`${cards.length} on your desk`}</p>
          {cards.map((card) => (
            <Card key={card.id} label={label} card={card} />
          ))}
        </Panel>
      )}
      <SectionTitle title="This Week" />
      <Statement label={label} ledger={lblWeeklyLedger(label)} />
      <NetHistory label={label} />
      <Management />
      {state.label.signed && <Conflict label={label} />}
      <div class="mt-3 grid grid-cols-2 gap-2">
        <PlainButton onClick={openDeposit}>Deposit</PlainButton>
        <PlainButton onClick={openWithdrawal}>Withdraw</PlainButton>
      </div>
    </>
  );
}

/**
 * Sets a border but no border colour, because the two users differ: Delivered adds a class for it,
 * and Card sets it inline from the card's own colour.
 */
const ROW = 'mt-2 flex min-h-16 w-full items-center gap-3 rounded-tile border p-2.5 text-start';

/**
 * Passes only the id to the review page, not the project itself.
 */
const Delivered = ({ project }: { project: LabelProject }) => (
  <button
    type="button"
    class={`${ROW} border-line`}
    onClick={() => open('reviewLabelProject', { id: project.id })}
  >
    <LabelIcon icon={project.icon} color="var(--accent-ink)" />
    <span class="min-w-0 flex-1">
      <b class="block truncate">{project.title}</b>
      <span class="small block truncate">
        {project.artistName} • {project.formatName}
      </span>
    </span>
    <Cover src={project.cover} size={44} />
  </button>
);

function Card({ label, card }: { label: OwnedLabel; card: LabelDecision }) {
  // The lookup may find no artist for the card, and the mood word is then left out. The title and
  // blurb do not depend on it.
  const artist = artistNamed(label, card.artist);
  return (
    <button
      type="button"
      class={ROW}
      style={{ borderColor: card.color || 'var(--color-line)' }}
      onClick={() => lblOpenDecision(card)}
    >
      <LabelIcon icon={card.icon || 'fa-envelope'} color={card.color} />
      <span class="min-w-0 flex-1">
        <b class="line-clamp-2">{card.title}</b>
        <span class="small block">{card.blurb}</span>
      </span>
      {artist && (
        <span class="small shrink-0">
          <MoodWord mood={artist.mood} />
        </span>
      )}
    </button>
  );
}

const SHOWN = 12;

function NetHistory({ label }: { label: OwnedLabel }) {
  // A negative start counts from the end, so this is the newest stretch of the history, or all of
  // it when fewer than twelve weeks exist.
  const weeks = label.history.slice(-SHOWN);
  // A single bar has nothing to be compared with, so the panel waits for a second week.
  if (weeks.length < 2) return null;
  // Bars are scaled to the largest gain or loss, whichever is bigger, and the floor of 1 prevents
  // a division by zero when every net is 0. Nets of 500, −1000 and 20 give heights of 50%, 100%
  // and 6%: the last would be 2%, but is raised so that it stays visible. A loss differs by its
  // class, not by its direction.
  const most = Math.max(1, ...weeks.map(({ net }) => Math.abs(net)));
  return (
    <Panel>
      <h2 class="label">{sentence`Last ${weeks.length} Weeks`}</h2>
      <div class={`${css.bars} mt-4`}>
        {weeks.map(({ week, net }) => (
          <i
            key={week}
            class={net < 0 ? css.minus : ''}
            style={{ height: `${Math.max(6, (Math.abs(net) / most) * 100)}%` }}
          />
        ))}
      </div>
    </Panel>
  );
}

/**
 * The printed score is rounded down while the bar uses the exact value, so 59.9 reads 59 with the
 * bar at 0.599. The bar treats 100 as full.
 */
const Management = () => (
  <Panel>
    <p class="flex items-baseline justify-between gap-3">
      <span class="label">Management</span>
      <b class={css.accent}>Staff ceiling {lblStaffCap()}</b>
    </p>
    <p class="figure mt-2 text-[34px]">{Math.floor(lblMgmt())}</p>
    <ProgressBar value={lblMgmt() / 100} class="mt-3" colour="var(--accent)" />
    <p class="small mt-3">
      Grows when you sign artists, ship releases, and settle disputes. It caps how skilled any one staffer can
      become under you.
    </p>
  </Panel>
);

function Conflict({ label }: { label: OwnedLabel }) {
  const { heat } = label;
  // Both limits are exclusive: 70 is still gold and 40 is still green. The test uses the exact
  // heat but the text rounds down, so 70.5 shows as 70% in the red tone.
  const [tone, colour] =
    heat > 70
      ? ['text-down', 'var(--color-down)']
      : heat > 40
        ? ['text-gold', 'var(--color-gold)']
        : ['text-up', 'var(--color-up)'];
  return (
    <Panel>
      <h2 class="label">Conflict of Interest</h2>
      <p class="title mt-1.5">
        Signed to <bdi>{state.label.name}</bdi>
      </p>
      <p class="small mt-2">
        Running a label under contract draws attention. Your Counsel keeps Heat down. At 100, your parent
        label reacts.
      </p>
      <p class="mt-3 flex justify-between">
        <span>Heat</span>
        <b class={tone}>{Math.floor(heat)}%</b>
      </p>
      <ProgressBar value={heat / 100} class="mt-2" colour={colour} />
    </Panel>
  );
}
