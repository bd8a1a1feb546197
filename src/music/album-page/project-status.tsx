/*
 * Shows how far an unreleased album is from being ready, as a percentage, a bar and one tile for
 * each check. The checks come from readinessOf, and the percentage is derived from that same list,
 * so the heading, bar and tiles agree with each other.
 */
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { Section } from '../../ui/section';
import { albumAccent, albumGenreOf } from '../catalog/album-facts';
import { type Check, readinessOf, readyPercent } from './readiness';
import type { SectionProps } from './section-props';

/** A checklist of what the album still needs. */
export function ProjectStatus({ album, tracks }: SectionProps) {
  const checks = readinessOf(album, tracks);
  const percent = readyPercent(checks);
  // Rounding can't reach 100 early with a list this short: three of the four checks done give 75.
  const isReady = percent === 100;
  return (
    <Section
      label="Project status"
      title={isReady ? 'Ready for release' : 'Finish the project'}
      aside={<b class="figure text-(--section-ink) text-[20px]">{percent}%</b>}
    >
      <ProgressBar
        value={percent / 100}
        label="Readiness"
        colour={isReady ? 'var(--color-up)' : albumAccent(albumGenreOf(album))}
      />
      <div class="mt-3 grid grid-cols-2 gap-2">
        {checks.map((check) => (
          <CheckTile key={check.name} {...check} />
        ))}
      </div>
    </Section>
  );
}

/**
 * A finished check swaps its own icon for a green tick, while an open one keeps its icon in gold.
 * The value is shown in both cases.
 */
function CheckTile({ icon, name, value, isDone }: Check) {
  return (
    <div class="flex min-w-0 items-center gap-2.5 rounded-tile border border-line bg-stage p-3">
      <Icon
        name={isDone ? 'circle-check' : icon}
        class={`w-5 text-center text-[17px] ${isDone ? 'text-up' : 'text-gold'}`}
      />
      <span class="min-w-0">
        <span class="small block truncate">{name}</span>
        <b class="block truncate font-[680] text-[14px]">{value}</b>
      </span>
    </div>
  );
}
