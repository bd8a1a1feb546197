/*
 * Draws the interview hub with three lists: requests, appointments and past interviews.
 * `InterviewHub` follows the shared `interviewTab` and passes the matching list from the state to
 * its part. Buttons change the state through functions such as `acceptInterview` and
 * `startInterview`, never directly here. All three lists show the outlet through the same `Outlet`
 * row, where a mood sets the posture of its representative.
 */
import { whyNotPay } from '../../common/price';
import { state } from '../../core/state';
import { interviewerPicture, interviewRoom } from '../../data/interviewers';
import { MOODS, type Mood } from '../../data/moods';
import { inLanguage, inSense } from '../../i18n/in-language';
import { switchView } from '../../shell/router/switch-view';
import { About } from '../../ui/about';
import { Change } from '../../ui/change';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { Page } from '../../ui/page';
import { Pill } from '../../ui/pill';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { Representative } from '../../ui/sitter';
import { useLive } from '../../ui/use-live';
import { startInterview } from './interview';
import css from './interviews.module.css';
import { acceptInterview, declineInterview, interviewTab } from './invitations';
import type { InterviewOutlet, InterviewRequest, InterviewResult } from './record';

/**
 * Three requests give “Requests 3”. An empty list leaves the name alone, without a 0.
 */
const counted = (name: string, { length }: readonly unknown[]) => (length > 0 ? `${name} ${length}` : name);

/** The invitations, appointments and past interviews. */
export function InterviewHub() {
  // Follows the tab, so the hub is drawn again whether it was changed by the tabs above or by the
  // hint in an empty request list.
  const tab = useLive(interviewTab);
  const { requests, scheduled, archive } = state.interviews;
  return (
    <Page
      title="Interviews"
      top={
        <SegmentedTabs
          label="Interviews"
          tabs={[
            ['requests', counted('Requests', requests)],
            ['scheduled', counted('Scheduled', scheduled)],
            ['archive', 'Past'],
          ]}
          current={tab}
          onChange={interviewTab.set}
        />
      }
      list={tab}
    >
      <div class="grid grid-cols-1 gap-3">
        {tab === 'requests' && <Requests requests={requests} />}
        {tab === 'scheduled' && <Scheduled scheduled={scheduled} />}
        {tab === 'archive' && <Past archive={archive} />}
      </div>
    </Page>
  );
}

/**
 * The invitations that still need an answer. If there are none but some are scheduled, the empty
 * page links to those, because the player may look here for what they have just accepted.
 */
function Requests({ requests }: { requests: readonly InterviewRequest[] }) {
  if (requests.length === 0)
    return (
      <EmptyState icon="microphone-slash" title="No Requests Yet">
        Build your Buzz to get noticed by media outlets.
        {state.interviews.scheduled.length > 0 && (
          <Pill trailingIcon="chevron-right" onClick={() => interviewTab.set('scheduled')}>
            You'll find them under Scheduled
          </Pill>
        )}
      </EmptyState>
    );
  // The tone of a request sets the face of the representative as well: a “Spicy” one looks
  // hesitant. Both buttons carry the outlet's name, since their words are the same on each card.
  return requests.map(({ id, outlet, tone, topics }) => (
    <article key={id} class="card">
      <Outlet outlet={outlet} line={`${outlet.type} · ${outlet.size} Reach`} mood={TONES[tone][2]} />
      <div class="mt-3 flex flex-wrap gap-1.5">
        <Tone tone={tone} />
        {topics.map((topic) => (
          <Pill key={topic}>#{inLanguage(inSense(topic, 'to talk about'))}</Pill>
        ))}
      </div>
      <div class="mt-4 grid grid-cols-2 gap-2">
        <button type="button" class={css.accept} onClick={() => acceptInterview(id)}>
          Accept
          <About>{outlet.name}</About>
        </button>
        <button type="button" class={css.decline} onClick={() => declineInterview(id)}>
          Decline
          <About>{outlet.name}</About>
        </button>
      </div>
    </article>
  ));
}

/**
 * For each tone an icon, a text colour and the mood of the representative. `as const` keeps the
 * exact words, without which the third entry would be plain text and not fit `Mood`.
 */
const TONES = {
  Friendly: ['face-smile', 'text-up', 'eager'],
  Neutral: ['minus', 'text-gold', 'interested'],
  Spicy: ['pepper-hot', 'text-down', 'hesitant'],
} as const;

/**
 * Uses only the icon and the colour; the mood in the third place is for `Requests`.
 */
function Tone({ tone }: Pick<InterviewRequest, 'tone'>) {
  const [icon, colour] = TONES[tone];
  return (
    <Pill>
      <span class={colour}>
        <Icon name={icon} class="mr-1.5" />
        {tone}
      </span>
    </Pill>
  );
}

/**
 * The accepted interviews, each with a button to start it.
 */
function Scheduled({ scheduled }: { scheduled: readonly InterviewRequest[] }) {
  if (scheduled.length === 0)
    return (
      <EmptyState icon="calendar" title="Nothing Scheduled">
        Requests you accept will show up here.
      </EmptyState>
    );
  // The button passes on the reason from `whyNotPay` as its obstacle. The view changes only if
  // `startInterview` succeeds, so a refused start leaves the player in the hub.
  return scheduled.map(({ id, outlet }) => (
    <article key={id} class="card">
      <Outlet outlet={outlet} line={`${outlet.size} Audience`}>
        <span class={css.live}>LIVE NOW</span>
      </Outlet>
      <div class="mt-4">
        <MainButton
          icon="microphone"
          obstacle={whyNotPay({ activity: 'promotion' })}
          onClick={() => startInterview(id) && switchView('active-interview')}
        >
          Start Interview
          <About>{outlet.name}</About>
        </MainButton>
      </div>
    </article>
  ));
}

/**
 * The record type demands a mood for each possible result, so a new result can't be forgotten
 * here.
 */
const MOODS_AFTER: Record<InterviewResult['result'], Mood> = {
  Positive: 'eager',
  Mixed: 'interested',
  Disaster: 'offended',
};

/**
 * The interviews that are over, with the newest at the top, the fans won or lost and the week.
 */
function Past({ archive }: { archive: readonly InterviewResult[] }) {
  if (archive.length === 0)
    return (
      <EmptyState icon="box-archive" title="No Past Interviews">
        You'll see here how your interviews went.
      </EmptyState>
    );
  // Three entries have the keys 3, 2 and 1. A fourth one at the top gets 4 and the others keep
  // theirs, so their rows aren't mixed up.
  return (
    <ul class="divide-y divide-line">
      {archive.map(({ outlet, result, week, stats }, place) => (
        // New entries are added at the top, so count from the end.
        <li key={archive.length - place} class="py-3">
          <Outlet
            outlet={outlet}
            line={`${result} Outcome`}
            mood={MOODS_AFTER[result]}
            tone={result === 'Positive' ? 'text-up' : 'text-gold'}
          >
            <span class="shrink-0 text-right">
              <span class="block font-[680]">
                <Change by={stats.fans} /> <span class="small">fans</span>
              </span>
              <span class="small">Wk {week}</span>
            </span>
          </Outlet>
        </li>
      ))}
    </ul>
  );
}

interface OutletProps {
  outlet: InterviewOutlet;
  line: string;
  /**
   * Sets the posture of the representative. Appointments give none and get “interested”.
   */
  mood?: Mood;
  /**
   * An additional class for the line below the name, such as a text colour.
   */
  tone?: string;
  /**
   * Shown at the right end of the row, such as the live sign or the change in fans.
   */
  children?: preact.ComponentChildren;
}

/**
 * The row for an outlet that all three lists share. The posture is the place of the mood in
 * `MOODS`, so reordering that list changes which pose is drawn. The text in the middle may shrink
 * and be cut off, which leaves room for the picture and the children.
 */
function Outlet({ outlet, line, mood = 'interested', tone = '', children }: OutletProps) {
  const { id, name, icon, color } = outlet;
  return (
    <div class="flex items-center gap-4">
      <Representative
        picture={interviewerPicture(id)}
        posture={MOODS.indexOf(mood)}
        room={interviewRoom(id)}
        sign={icon}
        look={color}
      />
      <div class="min-w-0 flex-1">
        <h2 class="truncate font-[680]">{name}</h2>
        <p class={`small truncate large-text:whitespace-normal ${tone}`}>{line}</p>
      </div>
      {children}
    </div>
  );
}
