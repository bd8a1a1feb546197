/*
 * Creates and repairs the record in state.careerEvolution, which the rest of the career code reads
 * and changes in place. cvtEnsureCareerEvolution creates it only where none exists and doesn't
 * check an existing one. Stored data therefore has to pass through repairCareerEvolution before
 * other code relies on its shape.
 */
import { CAREER_BREAKS } from '../../common/career-breaks.data';
import { atLuck } from '../../core/chance';
import type { CareerEvolution } from '../../core/record/career-evolution';
import { filler, proveFigures } from '../../core/record/fill';
import { state } from '../../core/state';
import { isRecord, type JsonRecord } from '../../platform/store/json';
import { fansNow, firstTiers } from './fanbase';
import { firstRegions } from './regions';
import { CE_REGIONS } from './regions.data';
import { firstTrend } from './trend';

/** The data about the career between releases, created on first use. */
export const cvtEnsureCareerEvolution = (): CareerEvolution =>
  (state.careerEvolution ??= newCareerEvolution());

/**
 * The fans are split by the total and the home country of this moment, so both must be set in the
 * state before the first call.
 */
const newCareerEvolution = (): CareerEvolution => ({
  version: 2,
  trend: firstTrend(),
  resurgences: [],
  history: [],
  anniversaryEditions: [],
  campaignHistory: [],
  actions: {},
  regionalCampaigns: {},
  countryCampaigns: {},
  countryBoosts: {},
  fanbase: firstTiers(),
  regions: firstRegions(fansNow()),
  break: {
    active: false,
    type: 'short',
    startWeek: null,
    plannedWeeks: 0,
    totalWeeks: 0,
    remainingWeeks: 0,
    frozenBuzz: 0,
    comebackReady: false,
    events: [],
  },
  comebackReady: false,
  comebackPlan: { tier: 'focused', leadSongId: '', rolloutWeeks: 4 },
  lastProcessedWeek: null,
});

/** The weeks until an action is possible again. 0 if it is possible now. */
export const waitsFor = (last: number | undefined, rest: number): number =>
  last ? Math.max(0, rest - (state.week - last)) : 0;

/** Repairs data from older versions or damaged careers. */
export function repairCareerEvolution(): void {
  const stored: unknown = state.careerEvolution;
  if (!isRecord(stored)) {
    state.careerEvolution = newCareerEvolution();
    return;
  }
  // This must come before the filling. The sample used there holds an estimated share of all fans
  // for each region, which would count people twice next to the regions already stored.
  if (isRecord(stored.regions)) {
    for (const { id } of CE_REGIONS) stored.regions[id] ??= { fans: 0, momentum: 50, campaignUntil: 0 };
  }
  // Fills the stored object in place; it stays the one in the state, so the cast below is valid
  // only after this step.
  const fill = filler(atLuck(0, newCareerEvolution));
  fill(stored, () => newCareerEvolution() as unknown as JsonRecord);

  const evolution = stored as unknown as CareerEvolution;
  const { break: pause, actions, regionalCampaigns, countryCampaigns, countryBoosts } = evolution;
  // The keys of these four are open and a new record has them empty, so their figures need a check
  // of their own.
  for (const figures of [actions, regionalCampaigns, countryCampaigns, countryBoosts]) proveFigures(figures);
  evolution.version = 2;
  // ce2Status looks the type up and would fail on an unknown one.
  if (!Object.hasOwn(CAREER_BREAKS, pause.type)) pause.type = 'short';
  // The flag is kept in two places. If either is set, both are, so no earned comeback is lost.
  evolution.comebackReady = pause.comebackReady = evolution.comebackReady || pause.comebackReady;
}
