/*
 * Lets the player put together a comeback from a campaign, a lead song and a rollout, then
 * launches it. The choices are kept in one wish that starts from the usual comeback. The career
 * itself is untouched until the launch button hands that wish to `cvtLaunchComebackPlan`.
 */
import { useState } from 'preact/hooks';
import { inDollars } from '../../../common/price';
import type { ComebackTier } from '../../../core/record/career-evolution';
import { inSense } from '../../../i18n/in-language';
import { SongToPick } from '../../../music/catalog/pick-song';
import { closeBottomSheet, openSheetUnder } from '../../../shell/overlays/sheet';
import { Chip } from '../../../ui/chip';
import { MainButton } from '../../../ui/main-button';
import { SectionTitle } from '../../../ui/section-title';
import {
  COMEBACK_TIERS,
  type ComebackWish,
  cvtLaunchComebackPlan,
  leadCandidates,
  ROLLOUTS,
  USUAL_COMEBACK,
} from '../comeback';
import { cvtEnsureCareerEvolution } from '../record';
import { cvtCareerNavigate } from './shown';

/**
 * Does nothing unless a comeback is ready, so callers needn't check this themselves.
 */
export function cvtOpenComebackPlanner(): void {
  if (cvtEnsureCareerEvolution().comebackReady)
    openSheetUnder('CAREER EVOLUTION', 'Plan the Comeback', ComebackPlanner);
}

function ComebackPlanner() {
  const [wish, setWish] = useState(USUAL_COMEBACK);
  // Copies the wish and replaces the given fields, so a new tier keeps the song and the rollout,
  // and the shared `USUAL_COMEBACK` stays as it is. Fields that change together belong in one
  // call, because each call starts from the wish of the last drawing.
  const change = (fields: Partial<ComebackWish>) => setWish({ ...wish, ...fields });
  const launch = () => {
    // If the launch is turned down, the sheet stays open with the player's choices. Otherwise it
    // closes and the hub is sent on without naming a section.
    if (!cvtLaunchComebackPlan(wish)) return;
    closeBottomSheet();
    cvtCareerNavigate();
  };
  return (
    <div class="rests-first">
      <p class="small">Build the next era without leaving the Career Evolution screen.</p>
      <SectionTitle title="Campaign" />
      <div class="grid gap-2">
        {(Object.keys(COMEBACK_TIERS) as ComebackTier[]).map((tier) => (
          <button
            key={tier}
            type="button"
            aria-pressed={tier === wish.tier}
            class="choice-card min-h-14! flex-row! items-center justify-between gap-3"
            onClick={() => change({ tier })}
          >
            <span class="font-[680]">
              {COMEBACK_TIERS[tier].name} · {inDollars(COMEBACK_TIERS[tier].price)}
            </span>
          </button>
        ))}
      </div>
      <SectionTitle title="Lead record" />
      <Leads chosen={wish.leadSongId} onChoose={(leadSongId) => change({ leadSongId })} />
      <SectionTitle title={inSense('Rollout', 'how long')} />
      <div class="flex flex-wrap gap-2">
        {ROLLOUTS.map(([weeks, pace]) => (
          <Chip
            key={weeks}
            isOn={weeks === wish.rolloutWeeks}
            onClick={() => change({ rolloutWeeks: weeks })}
          >
            {weeks} weeks · {pace}
          </Chip>
        ))}
      </div>
      <div class="sheet-dock">
        <MainButton onClick={launch}>LAUNCH COMEBACK</MainButton>
      </div>
    </div>
  );
}

/**
 * Song ids are compared and passed on as text, because the wish stores the lead as text. The first
 * chip takes the lead away again, and it is all that remains when there are no candidates. Quality
 * is rounded for display: 71.6 reads Q72.
 */
function Leads({ chosen, onChoose }: { chosen: string; onChoose: (id: string) => void }) {
  const songs = leadCandidates();
  return (
    <div>
      <Chip isOn={chosen === ''} onClick={() => onChoose('')}>
        No lead record
      </Chip>
      {songs.map((song) => (
        <SongToPick
          key={song.id}
          song={song}
          line={`Q${Math.round(song.quality)}`}
          chosen={String(song.id) === chosen}
          onClick={() => onChoose(String(song.id))}
        />
      ))}
    </div>
  );
}
