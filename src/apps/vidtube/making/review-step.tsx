/*
 * Draws the last step of making a video, and the price list that goes with it. The components keep
 * nothing themselves: they read the draft, and the switches and sliders write each change back
 * with `draft.change`, so that the picture, the date and the sums follow from one record. Price
 * and estimate are only shown here; whether the player can pay is checked by `checkVideo` when the
 * creator checks this step.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { state } from '../../../core/state';
import { formatVideoDuration } from '../../../data/video-formats';
import { sentence } from '../../../i18n/sentence';
import { dateInWeeks } from '../../../music/release/release-date';
import { FactList } from '../../../ui/fact-list';
import { FactTile } from '../../../ui/fact-tile';
import { ProgressBar } from '../../../ui/progress-bar';
import { SheetRow } from '../../../ui/sheet-row';
import { Slider } from '../../../ui/slider';
import { Switch } from '../../../ui/switch';
import { VideoThumb } from '../pieces/video-thumb';
import { draft, type StepProps } from './draft';
import css from './making.module.css';
import { estimatedViews } from './opening-views';
import { costsOf, videoPrice } from './plan';
import { titleOf } from './publish';

const MOST_ADS = 50_000;
/**
 * In weeks. The marks below the slider are written out for 12, so they have to change along with
 * this.
 */
const FURTHEST = 12;
/**
 * The estimated views at which the reach meter is full.
 */
const MILLION = 1_000_000;

/** Step 3: ads, premiere and date. */
export function ReviewStep({ video, song }: StepProps) {
  const weeks = weeksUntil(video);
  const duration = formatVideoDuration(video.durationSeconds ?? 0);
  return (
    <>
      <div class={css.ticket}>
        <VideoThumb video={{ ...video, videoType: video.type, duration }} />
        <p dir="auto" class="title mt-3 line-clamp-2 break-words text-[17px]">
          {titleOf(video, song)}
        </p>
        <p class="small mt-1">{comesOut(video.premiere, weeks)}</p>
      </div>

      <SheetRow
        value="Monetization"
        line="Earn ad revenue"
        trailing={
          <Switch
            label="Monetization"
            isOn={video.monetization}
            onChange={(monetization) => draft.change({ monetization })}
          />
        }
      />
      <SheetRow
        value="Set as Premiere"
        line="Watch with fans live ($1k)"
        trailing={
          <Switch
            label="Set as Premiere"
            isOn={video.premiere}
            onChange={(premiere) => draft.change({ premiere })}
          />
        }
      />
      <Ads budget={video.adBudget} />
      <Schedule weeks={weeks} />
      <Sums video={video} />
    </>
  );
}

/**
 * The draft stores the week itself, but the slider needs the distance: a date in week 43 is 3 in
 * week 40. No date, or one that has passed in the meantime, gives 0, which means now.
 */
const weeksUntil = ({ scheduledWeek }: StepProps['video']): number =>
  Math.max(0, (scheduledWeek ?? 0) - state.week);

const Ads = ({ budget }: { budget: number }) => (
  <section class={css.setting}>
    <h2 class="font-[620]">Ad Campaign</h2>
    <b id="ad-budget-disp" class="figure text-[17px]">
      ${formatCompact(budget)}
    </b>
    <p class="small">Have it recommended to people who don't know you yet.</p>
    <Slider
      label="Ad Campaign"
      shown={`$${formatCompact(budget)}`}
      least={0}
      most={MOST_ADS}
      step={1_000}
      value={budget}
      onChange={(adBudget) => draft.change({ adBudget })}
    />
  </section>
);

/**
 * Goes the other way round from `weeksUntil`: 3 in week 40 is stored as week 43. 0 is stored as
 * null and not as the current week, since null stands for publishing at once.
 */
const Schedule = ({ weeks }: { weeks: number }) => (
  <section class={css.setting}>
    <h2 class="font-[620]">Schedule Release</h2>
    <b id="sched-vid-label" class="figure text-[17px]">
      {weeks ? sentence`In ${weeks} week(s)` : 'Publish Now'}
    </b>
    <p class="small">
      Pre-schedule your video to drop at the right moment. Building anticipation can boost premiere views.
    </p>
    <Slider
      label="Schedule Release"
      least={0}
      most={FURTHEST}
      step={1}
      value={weeks}
      onChange={(wait) => draft.change({ scheduledWeek: wait ? state.week + wait : null })}
    />
    <p class={`small ${css.marks}`} aria-hidden="true">
      <span>Now</span>
      <span>4 wks</span>
      <span>8 wks</span>
      <span>12 wks</span>
    </p>
  </section>
);

/** What the video costs, and the views that are expected. */
function Sums({ video }: Pick<StepProps, 'video'>) {
  // A price without cash counts as 0 and reads FREE. Having too little money only colours the
  // tile.
  const { cash = 0 } = videoPrice(video);
  const views = estimatedViews(video);
  // 450,000 views give 45, which is High. Exactly 40 is still Moderate, and exactly 80 still High.
  const reach = Math.min(100, (100 * views) / MILLION);
  // One percent for every 100 buzz, full at 10,000. A buzz of 2,550 makes 25.5, shown as 25%.
  const hype = Math.min(100, count(state.buzz) / 100);
  return (
    <>
      <div class="mt-5 grid grid-cols-2 gap-2.5">
        <FactTile
          label="Total Required Budget"
          figure={cash ? formatMoney(cash) : 'FREE'}
          note={sentence`You have ${formatMoney(state.cash)}`}
          tone={cash > state.cash ? 'down' : undefined}
        />
        <FactTile label="Estimated Initial Views" figure={`~${formatCompact(views)}`} />
      </div>
      <Meter name="Algorithm Reach" value={reach}>
        {reach > 80 ? 'Viral 🔥' : reach > 40 ? 'High 📈' : 'Moderate 📊'}
      </Meter>
      <Meter name="Channel Hype Level" value={hype}>
        {Math.floor(hype)}%
      </Meter>
    </>
  );
}

function comesOut(isPremiere: boolean, weeks: number): string {
  if (weeks === 0) return isPremiere ? 'Premieres today' : 'Comes out today';
  const date = dateInWeeks(weeks);
  return isPremiere ? sentence`Premieres ${date}` : sentence`Comes out ${date}`;
}

interface MeterProps {
  name: string;
  /**
   * From 0 to 100. The callers cap it, as `Meter` divides it by 100 for the bar without a check.
   */
  value: number;
  /**
   * The percentage arrives as two pieces, the number and the sign.
   */
  children: string | (string | number)[];
}

const Meter = ({ name, value, children }: MeterProps) => (
  <div class="mt-4">
    <p class="mb-2 flex justify-between gap-3 text-[14px]">
      <span class="text-ink-2">{name}</span>
      <b class="font-[680]">{children}</b>
    </p>
    <ProgressBar value={value / 100} />
  </div>
);

/** The price in parts. Opened from the sums above the main button. */
export function Account({ video }: Pick<StepProps, 'video'>) {
  // Filming and director get a row even at 0, which reads Free. Premiere and ads are only listed
  // when they cost something.
  const { filming, director, premiere, ads } = costsOf(video);
  const orFree = (dollars: number) => (dollars ? formatMoney(dollars) : 'Free');
  return (
    <FactList
      facts={[
        ['Filming', orFree(filming)],
        ['Director', orFree(director)],
        ...(premiere ? [['Premiere', formatMoney(premiere)] as const] : []),
        ...(ads ? [['Ad campaign', formatMoney(ads)] as const] : []),
      ]}
    />
  );
}
