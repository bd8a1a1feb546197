/*
 * Shows the video creator, one step at a time, around the draft that the steps edit. The page
 * reads the draft live, finds its song, and passes both to the panel of the current step. The
 * creator object from the visit module decides which step that is and handles next and back. Cost
 * and estimated views are worked out again on each render, so a change in a panel shows at the
 * bottom straight away.
 */
import type { FunctionComponent } from 'preact';
import { useMemo } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { openSheet } from '../../../shell/overlays/sheet';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { ScreenHeader } from '../../../ui/screen-header';
import { useFocusOnStep } from '../../../ui/use-focus-on-step';
import { useLive } from '../../../ui/use-live';
import app from '../vidtube.module.css';
import { DetailsStep } from './details-step';
import { draft, type StepProps, type VideoDraft } from './draft';
import { FormatStep } from './format-step';
import css from './making.module.css';
import { estimatedViews } from './opening-views';
import { videoPrice } from './plan';
import { isForLater, songOf } from './publish';
import { Account, ReviewStep } from './review-step';
import { creator, STEPS, type Step } from './visit';

/**
 * Typed by Step, so a step added to the list won't compile until it has a panel here.
 */
const PANELS: Record<Step, FunctionComponent<StepProps>> = {
  Format: FormatStep,
  'Add details': DetailsStep,
  Review: ReviewStep,
};

/** The video creator. The price stays visible in all steps. */
export function CreatorPage() {
  const video = useLive(draft);
  const panel = useFocusOnStep(video?.step);
  // `songOf` makes a new song for an album without songs by the player. Once is enough, not with every change.
  const standIn = useMemo(() => (video?.songId === null ? songOf(video) : undefined), [video?.id]);
  // A draft with a song is looked up on every render, so choosing another song takes effect. The
  // remembered one is used only when the draft has no songId.
  const song = video ? (standIn ?? songOf(video)) : undefined;
  useLeaveIfGone(song);
  // Comes after the hooks, which must run in the same order on each render even when the draft is
  // gone.
  if (!video || !song) return null;
  const { step, name, isLast } = creator.at(video);
  const Panel = PANELS[name];
  // The shield and the panel are keyed by step, so both are built anew when the step changes and a
  // panel keeps nothing from the one before. The timeline marks parts up to the current step: at
  // step 2 of 3, two are filled and the marker stands at 66.7%.
  return (
    <div class="flex h-full flex-col">
      <ScreenHeader
        title={name}
        closes={step === 1}
        onBack={creator.stepBack}
        trailing={
          <span class="relative">
            <button type="button" class={css.next} onClick={creator.goOn}>
              {isLast ? (isForLater(video) ? 'SCHEDULE' : 'UPLOAD') : 'NEXT'}
            </button>
            <i key={step} class="tap-shield" />
          </span>
        }
      />
      <div class="px-edge pt-1 pb-3">
        <Timeline at={step} />
      </div>
      <div key={step} ref={panel} id="video-steps" class={css.panel}>
        <Panel video={video} song={song} />
      </div>
      <button type="button" class={`bar-text ${css.sums}`} onClick={() => openSheet('This video', Sheet)}>
        <Sum label="Cost">{costOf(video)}</Sum>
        <Sum label="Estimated views">{`~${formatCompact(estimatedViews(video))}`}</Sum>
      </button>
    </div>
  );
}

/**
 * A price without cash counts as 0, and 0 is shown as 'Free' instead of an amount.
 */
function costOf(video: VideoDraft): string {
  const { cash = 0 } = videoPrice(video);
  return cash ? formatMoney(cash) : 'Free';
}

/** The progress of the steps, drawn like the timeline of a video with chapters. */
const Timeline = ({ at }: { at: number }) => (
  <div class={css.timeline} role="img" aria-label={`Step ${at} of ${STEPS.length}`}>
    {STEPS.map((name, place) => (
      <i key={name} class={place < at ? css.played : ''} />
    ))}
    <b style={{ left: `${(100 * at) / STEPS.length}%` }} />
  </div>
);

const Sum = ({ label, children }: { label: string; children: string }) => (
  <span class="grow last:text-right">
    <span class="small block">{label}</span>
    <span class="figure mt-1.5 block text-[17px]">{children}</span>
  </span>
);

/**
 * Reads the draft itself instead of taking it as a prop, so an open sheet follows later changes.
 * It is empty once there is no draft.
 */
function Sheet() {
  const video = useLive(draft);
  return (
    video && (
      <div class={app.look}>
        <Account video={video} />
      </div>
    )
  );
}
