import type { Project } from '../../core/record/project';
import type { LabelCredit } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { SERVICES } from '../../sim/model/label-campaign';

/** The name of the player's own label, or an empty text. */
export const ownLabelName = (): string => String(state.ownedLabel?.name ?? '').trim();

/** The label that the artist records for: the one they've signed with, or else their own. */
export const labelNow = (): string =>
  (state.label.signed && state.label.name) || ownLabelName() || 'Independent';

interface Credit {
  /** The label that distributes the release. */
  primary: string;
  /** The player's own label, if another one distributes for it. */
  imprint: string;
}

type Work = LabelCredit & Partial<Pick<Project, 'labelId' | 'distributor' | 'albumMeta'>>;

const isForOwnLabel = ({ labelId, distributor }: Work): boolean =>
  labelId === 'own' || distributor === 'own-label';

/** The label in the credits of something that came out today. */
function currentReleaseCredit(work: Work): Credit {
  const own = ownLabelName();
  const signed = state.label.signed ? state.label.name : '';
  if ((own && isForOwnLabel(work)) || !signed) return { primary: own || 'Independent', imprint: '' };
  return { primary: signed, imprint: own };
}

/** New editions begin with the whole line of their album, which may name the imprint already. */
const inWords = (primary: string, imprint: string | undefined): string =>
  !imprint || imprint === primary || primary.startsWith(`${imprint} · `)
    ? primary
    : sentence`${imprint} · distributed by ${primary}`;

/** An album made for the player's own label says so, whatever its description was filled with. */
function knownLabel(work: Work): string | undefined {
  const described = isForOwnLabel(work) ? '' : work.albumMeta?.label;
  return work.releaseLabelName || work.originalLabelName || described || work.labelName || undefined;
}

/** The label in the credits: the one at the release or, before that, the current one. */
export function releaseLabelOf(work: Work): string {
  const known = work.releaseLabelDisplay || knownLabel(work);
  if (known) return known;
  const { primary, imprint } = currentReleaseCredit(work);
  return inWords(primary, imprint);
}

/** Writes the label down for good, since the player may leave it or found one later. */
export function cvtStampReleaseLabel(work: Song | Project): string {
  if (work.releaseLabelLocked && work.releaseLabelName) return releaseLabelOf(work);
  const existing = knownLabel(work)?.trim();
  const { primary, imprint } = currentReleaseCredit(work);
  const name = existing || primary;
  work.releaseImprintName ||= existing ? '' : imprint;
  const display = inWords(name, work.releaseImprintName);
  work.releaseLabelName = name;
  work.originalLabelName = name;
  work.labelName = name;
  work.releaseLabelDisplay = display;
  work.releaseLabelLocked = true;
  work.platformLabels = { ...onAllServices(display), ...filledIn(work.platformLabels) };
  if ('albumMeta' in work && Object.keys(work.albumMeta).length > 0) work.albumMeta.label = display;
  return display;
}

const onAllServices = (display: string): Record<string, string> =>
  Object.fromEntries(SERVICES.map((service) => [service, display]));

const filledIn = (labels: Readonly<Record<string, string>> = {}): Record<string, string> =>
  Object.fromEntries(Object.entries(labels).filter(([, label]) => label));

/** Puts the player's own label on these works. If another one distributes them, both are named. */
export function brandRelease(ownName: string, songs: readonly Song[], project: Project | null): void {
  for (const work of [...songs, ...(project ? [project] : [])]) {
    if ('guestFeature' in work && work.guestFeature) continue;
    cvtStampReleaseLabel(work);
    work.labelOwned = true;
    if (work.releaseLabelName !== ownName) work.releaseImprintName ||= ownName;
    const display = inWords(work.releaseLabelName!, work.releaseImprintName);
    work.releaseLabelDisplay = display;
    work.platformLabels = onAllServices(display);
    if ('albumMeta' in work) work.albumMeta.label = display;
    else work.autoMarketedBy = ownName;
  }
}
