import { useMemo } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { openSheet } from '../../../shell/overlays/sheet';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { useLive } from '../../../ui/use-live';
import { Wizard } from '../../../ui/wizard';
import app from '../vidtube.module.css';
import { DetailsStep } from './details-step';
import { draft, type StepProps, type VideoDraft } from './draft';
import { FormatStep } from './format-step';
import css from './making.module.css';
import { outlook } from './outlook';
import { videoPrice } from './plan';
import { isForLater, songOf } from './publish';
import { Account, ReviewStep } from './review-step';
import { creator, STEPS } from './visit';

const PANELS = [FormatStep, DetailsStep, ReviewStep] as const;

/** The video creator. Price and forecast stay visible in all three steps. */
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
      sums={<Sums video={video} song={song} />}
      onSums={() => openSheet('This video', Sheet)}
      next={at.isLast ? buttonOf(video) : 'Next'}
    >
      <Panel video={video} song={song} />
    </Wizard>
  );
}

function buttonOf(video: VideoDraft): string {
  const { cash = 0 } = videoPrice(video);
  const price = cash ? formatMoney(cash) : 'Free';
  return isForLater(video) ? sentence`Schedule · ${price}` : sentence`Upload · ${price}`;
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

function Sums({ video, song }: StepProps) {
  const { cash = 0 } = videoPrice(video);
  const { views, hype, ads, streams } = outlook(video, song);
  const sums = [
    ['Cost', cash ? formatMoney(cash) : 'Free'],
    ['First views', `~${formatCompact(views)}`],
    // Tiny gains are left out, because they would look like a promise.
    ...(hype >= 1 ? [['Hype', `+${formatCompact(hype)}`] as const] : []),
    ...(streams >= 10 ? [['Streams', `+${formatCompact(streams)}`] as const] : []),
    ...(ads >= 1 ? [['Ads in a year', formatMoney(ads)] as const] : []),
  ] as const;
  return (
    <>
      {sums.map(([label, figure], place) => (
        <span key={label} class={place === sums.length - 1 ? 'text-right' : 'grow'}>
          <span class="small block">{label}</span>
          <span class="figure mt-1.5 block text-[17px]">{figure}</span>
        </span>
      ))}
    </>
  );
}

function Sheet() {
  const video = useLive(draft);
  const song = video && songOf(video);
  return song ? (
    <div class={app.look}>
      <Account video={video} song={song} />
    </div>
  ) : null;
}
