import { useMemo } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { openSheet } from '../../../shell/overlays/sheet';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { useLive } from '../../../ui/use-live';
import { Wizard } from '../../../ui/wizard';
import app from '../vidtube.module.css';
import { DetailsStep } from './details-step';
import { draft, type VideoDraft } from './draft';
import { estimatedViews } from './estimate';
import { FormatStep } from './format-step';
import css from './making.module.css';
import { videoPrice } from './plan';
import { isForLater, songOf } from './publish';
import { Account, ReviewStep } from './review-step';
import { creator, STEPS } from './visit';

const PANELS = [FormatStep, DetailsStep, ReviewStep] as const;

/** The video creator. The price stays visible in all three steps. */
export function CreatorPage() {
  const video = useLive(draft);
  // `songOf` makes a new song for an album without songs by the player. Once is enough, not with every change.
  const standIn = useMemo(() => (video?.songId === null ? songOf(video) : undefined), [video?.id]);
  const song = video ? (standIn ?? songOf(video)) : undefined;
  useLeaveIfGone(song);
  if (!video || !song) return null;
  const at = creator.at(video);
  const Panel = PANELS[at.step - 1]!;
  return (
    <Wizard
      {...at}
      title={STEPS[at.step - 1]!}
      progress={<Timeline at={at.step} />}
      id="video-steps"
      sums={<Sums video={video} />}
      onSums={() => openSheet('This video', Sheet)}
      next={at.isLast ? buttonOf(video) : 'Next'}
    >
      <Panel video={video} song={song} />
    </Wizard>
  );
}

function costOf(video: VideoDraft): string {
  const { cash = 0 } = videoPrice(video);
  return cash ? formatMoney(cash) : 'Free';
}

const buttonOf = (video: VideoDraft): string =>
  isForLater(video) ? sentence`Schedule · ${costOf(video)}` : sentence`Upload · ${costOf(video)}`;

/** The progress of the steps, drawn like the timeline of a video with chapters. */
const Timeline = ({ at }: { at: number }) => (
  <div class={css.timeline} role="img" aria-label={`Step ${at} of ${STEPS.length}`}>
    {STEPS.map((name, place) => (
      <i key={name} class={place < at ? css.played : ''} />
    ))}
    <b style={{ left: `${(100 * at) / STEPS.length}%` }} />
  </div>
);

const Sums = ({ video }: { video: VideoDraft }) => (
  <>
    <Sum label="Cost">{costOf(video)}</Sum>
    <Sum label="Estimated views">{`~${formatCompact(estimatedViews(video))}`}</Sum>
  </>
);

const Sum = ({ label, children }: { label: string; children: string }) => (
  <span class="grow last:text-right">
    <span class="small block">{label}</span>
    <span class="figure mt-1.5 block text-[17px]">{children}</span>
  </span>
);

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
