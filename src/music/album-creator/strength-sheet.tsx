import type { StrengthProfile } from '../../core/record/project';
import { ProgressBar } from '../../ui/progress-bar';
import { CostLines } from './cost-lines';
import type { ProjectDraft } from './draft';
import { calculateAlbumStrength } from './strength';

/** The parts of an album's strength, with an explanation of each. */
const PARTS: readonly [part: keyof StrengthProfile, name: string, line: string, best: number][] = [
  ['averageQuality', 'Track quality', 'The mean of all tracks', 100],
  ['cohesion', 'Genre cohesion', 'Songs that fit the album’s genre', 100],
  ['leadSingle', 'Lead single', 'Its quality and how much it is played', 100],
  ['trackBalance', 'Track count', 'Best in the middle of the format’s range', 100],
  ['featureStrength', 'Features', 'How big the guests on the songs are', 100],
  ['budgetBoost', 'Recording budget', 'Adds up to 10 points', 10],
];

export function StrengthSheet({ album }: { album: ProjectDraft }) {
  const profile = calculateAlbumStrength(album);
  return (
    <>
      <section>
        <h3 class="label">Album Strength</h3>
        {PARTS.map(([part, name, line, best]) => (
          <div key={part} class="flex items-center gap-3 py-2">
            <span class="min-w-0 flex-1">
              <span class="block text-[14px] leading-tight font-[620]">{name}</span>
              <span class="small block">{line}</span>
            </span>
            <ProgressBar value={profile[part] / best} class="max-w-16" />
            <b class="w-8 text-right">{profile[part]}</b>
          </div>
        ))}
      </section>
      <section class="pt-2">
        <h3 class="label">Costs</h3>
        <CostLines album={album} />
      </section>
    </>
  );
}
