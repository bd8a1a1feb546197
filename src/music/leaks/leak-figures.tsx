/*
 * Draws the numbers of one leak: the plays with their weekly growth, then mentions, sentiment and
 * hype. Both the decision modal and the story on a song's or album's page use it. Everything is
 * read from the incident, apart from the growth, which weeklyGrowth works out.
 */
import { formatNumber } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { CountUp } from '../../ui/count-up';
import { Figure } from '../../ui/figure';
import type { LeakIncident } from '../catalog/leak';
import { weeklyGrowth } from './check-leaks';
import css from './leaks.module.css';

/** How far the leak has spread, and the mood of the fans. */
export function LeakFigures({ leak }: { leak: LeakIncident }) {
  // A hypeChange of 12 reads "+12%", while -8 brings its own sign. Zero gets no plus but shares
  // the colour of a gain.
  const { plays, mentions, sentiment, hypeChange, status } = leak;
  // While the leak is unresolved, the plays count up and the growth is shown. Contained and
  // resolved leaks both get the settled look and a still number.
  const isOpen = status === 'unresolved';
  // The growth is a fraction, so 0.05 is shown as 5.
  const growth = Math.round(weeklyGrowth(leak).plays * 100);
  const spreads = <span class="text-down">{sentence`+${growth}% every week`}</span>;
  return (
    <>
      <div class={`${css.plays} ${isOpen ? '' : css.settled}`}>
        <span class="label">Leak plays</span>
        <span class="small">{isOpen ? spreads : 'No longer spreading'}</span>
        <Figure
          size={40}
          class="col-span-2"
          counting={isOpen && <CountUp to={plays} duration={1_400} format={formatNumber} />}
        >
          {formatNumber(plays)}
        </Figure>
      </div>
      <dl class="bar-text mt-3.5 grid grid-cols-[auto_auto_auto] justify-between gap-3">
        <Effect name="Social mentions">{formatNumber(mentions)}</Effect>
        <Effect name="Fan sentiment">{`${sentiment}%`}</Effect>
        <Effect name="Hype change" tone={hypeChange >= 0 ? 'text-up' : 'text-down'}>
          {hypeChange > 0 ? `+${hypeChange}%` : `${hypeChange}%`}
        </Effect>
      </dl>
    </>
  );
}

interface EffectProps {
  name: string;
  tone?: string;
  children: string;
}

function Effect({ name, tone, children }: EffectProps) {
  return (
    <div class="flex min-w-0 flex-col">
      <dt class="small leading-tight">{name}</dt>
      <dd class="mt-auto">
        <Figure size={17} class={`mt-1 ${tone ?? ''}`}>
          {children}
        </Figure>
      </dd>
    </div>
  );
}
