/*
 * Shows what an album's strength is made of, followed by its costs. The table of parts sets the
 * order, the texts and the highest value of each row, and the figures come from
 * `calculateAlbumStrength`.
 */
import type { StrengthProfile } from '../../core/record/project';
import { ProgressBar } from '../../ui/progress-bar';
import { CostLines } from './cost-lines';
import type { ProjectDraft } from './draft';
import { calculateAlbumStrength } from './strength';

/** The parts of an album's strength, with an explanation of each. */
const PARTS: readonly [part: keyof StrengthProfile, name: string, line: string, best: number][] = [
  ['averageQuality', 'Track quality', 'The average of all tracks', 100],
  ['cohesion', 'Genre cohesion', "How many songs fit the album's genre", 100],
  ['leadSingle', 'Lead single', 'Its quality and how many streams it has', 100],
  ['trackBalance', 'Track count', 'Best near the middle of what the format allows', 100],
  ['featureStrength', 'Features', 'How well known your guests are', 100],
  ['budgetBoost', 'Recording budget', 'Adds up to 10 points', 10],
];

export function StrengthSheet({ album }: { album: ProjectDraft }) {
  // The total in `profile.strength` isn't shown here, and the rows don't add up to it, because the
  // total weights them. Each bar is filled by value divided by `best`: a budget boost of 7 out of
  // 10 fills as much as a track quality of 70 out of 100, though the figures beside them read 7
  // and 70.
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
