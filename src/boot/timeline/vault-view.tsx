/*
 * Shows the current week and, below it, the kept weeks as buttons that lead back to them. The list
 * comes from timelineOf for the open slot, and the figures at the top come from the live state.
 * Tapping a week only starts the return through mogulRestoreSnapshot, while the button in the dock
 * keeps the present week.
 */
import { useEffect } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../core/format';
import { isShort, timelineChanges, timelineOf } from '../../core/saving/timeline';
import { currentSlot } from '../../core/slots/app-state';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { mourned } from '../../life/death/death';
import { HomeButton } from '../../tools/hub/home-button';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { Page } from '../../ui/page';
import { useLive } from '../../ui/use-live';
import { mogulCaptureNow, storeWaitingWeeks } from './capture';
import { mogulRestoreSnapshot } from './go-back';
import css from './vault.module.css';

/** The past weeks of the career, the latest first, below the one that is being played. */
export function VaultView() {
  // Ties the page to changes of the timeline, so a week that is stored or removed while it is open
  // appears or disappears.
  useLive(timelineChanges);
  // Stores captured weeks that are still waiting when the page opens. The void keeps the effect
  // from returning a promise where Preact expects a cleanup function or nothing.
  useEffect(() => void storeWaitingWeeks(), []);
  // The week of a death was kept a moment before, and ends in the same way.
  const isDead = mourned.value !== null;
  // After a death in week 4, only weeks 3 and earlier are offered; otherwise a kept copy of week 4
  // is listed too. filter() makes a new array, so sorting leaves the timeline's own order alone.
  const points = timelineOf(currentSlot())
    .filter((point) => !isDead || point.week < state.week)
    .sort((one, other) => other.week - one.week);
  const { week, cash, fans, songs } = state;
  return (
    <Page
      title="Timeline"
      line={<bdi>{state.name}</bdi>}
      trailing={<HomeButton />}
      dock={
        !isDead && (
          <MainButton icon="shield-halved" onClick={() => void mogulCaptureNow()}>
            {sentence`Protect week ${week}`}
          </MainButton>
        )
      }
    >
      <ol class={css.line}>
        <li class={css.now}>
          <span class="label">You are here</span>
          <Moment week={week} cash={cash} fans={fans} songs={songs.length} />
        </li>
        {points.map((point) => (
          <li key={point.key}>
            <button type="button" onClick={() => void mogulRestoreSnapshot(point.key)}>
              <Moment {...point} />
              <Icon name="rotate-left" class="text-ink-3 text-small" />
            </button>
          </li>
        ))}
      </ol>
      {isShort() ? (
        <p class="small mt-4 text-hype">
          This device is nearly full, so weeks are missing here. Free up some space, and the next ones are
          kept again.
        </p>
      ) : (
        points.length === 0 && (
          <EmptyState icon="clock-rotate-left" title="No earlier weeks yet">
            {!isDead && (
              <p>
                Whenever you tap Next Week, the game keeps the week you just played. You can also keep this
                one now.
              </p>
            )}
          </EmptyState>
        )
      )}
    </Page>
  );
}

/**
 * Both the live state and a kept point supply these four values, so the two kinds of row look
 * alike.
 */
interface MomentProps {
  week: number;
  cash: number;
  fans: number;
  songs: number;
}

const Moment = ({ week, cash, fans, songs }: MomentProps) => (
  <span class="min-w-0 flex-1">
    <b class="figure block text-title">{sentence`Week ${week}`}</b>
    <span class="small mt-1 block">
      {formatMoney(cash)} · {formatCompact(fans)} {fans === 1 ? 'fan' : 'fans'} ·{' '}
      {songs === 1 ? '1 song' : sentence`${songs} songs`}
    </span>
  </span>
);
