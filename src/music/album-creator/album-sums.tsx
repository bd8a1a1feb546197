/*
 * Shows what the current draft would be worth and what it would cost, as a short summary and as a
 * detailed sheet. Both components calculate everything afresh from the draft on each render and
 * store nothing, so they follow every change to it. The summary sets the price against the
 * player's cash, and the sheet splits the strength into its parts and leaves the costs to
 * CostLines.
 */
import { canPay } from '../../common/price';
import { formatBeside } from '../../core/format';
import type { StrengthProfile } from '../../core/record/project';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { ProgressBar } from '../../ui/progress-bar';
import { CostLines } from './cost-lines';
import { productionPrice } from './costs';
import type { ProjectDraft } from './draft';
import { calculateAlbumStrength } from './strength';

/** The strength and cost of the album, worked out with the same rules as when it is created. */
export function AlbumSums({ album }: { album: ProjectDraft }) {
  const { strength } = calculateAlbumStrength(album);
  const price = productionPrice(album);
  // A price may come without a cash part, which then counts as 0.
  const { cash = 0 } = price;
  // Without songs a number would say little, so the summary shows a hint in its place.
  const hasTracks = album.songs.length > 0;
  // Turns both the price and the player's cash to the warning colour. It only informs here, since
  // the refusal itself comes from checkAlbum when the album is created.
  const isTooDear = !canPay(price);
  return (
    <>
      <span class="min-w-0 flex-1">
        <span class="small block">Draft Strength</span>
        {hasTracks ? (
          <span class="mt-1.5 flex items-center gap-2.5">
            <span class="figure text-[24px] whitespace-nowrap">
              {strength}
              <span class="text-[13px] text-ink-3">/100</span>
            </span>
            <ProgressBar value={strength / 100} class="max-w-24" />
          </span>
        ) : (
          <span class="mt-1.5 block text-[15px] leading-6 font-[620] text-ink-3">Depends on its songs</span>
        )}
      </span>
      <span class="text-right">
        <span id="project-total-cost" class={`figure block text-[19px] ${isTooDear ? 'text-down' : ''}`}>
          {formatBeside(cash, state.cash)}
        </span>
        <span class="small mt-1.5 block whitespace-nowrap">
          {sentence`You have ${<span class={isTooDear ? 'text-down' : ''}>{formatBeside(state.cash, cash)}</span>}`}
        </span>
      </span>
    </>
  );
}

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
  // Each bar is filled by the value divided by the best one for that part. A budget boost of 5 out
  // of 10 fills half of its bar, while a cohesion of 5 out of 100 fills only a twentieth.
  const profile = calculateAlbumStrength(album);
  return (
    <>
      <section>
        <h3 class="label">Draft Strength</h3>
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
