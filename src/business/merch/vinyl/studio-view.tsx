import { formatMoney, formatNumber } from '../../../core/format';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { openSheet } from '../../../shell/overlays/sheet';
import { FactList } from '../../../ui/fact-list';
import { useLive } from '../../../ui/use-live';
import { Wizard } from '../../../ui/wizard';
import { DiscPreview } from './disc-preview';
import { albumFor, asOfToday, draft, type VinylDraft } from './draft';
import { EditionStep } from './edition-step';
import { plan, pressingPrice } from './press';
import { PressStep } from './press-step';
import { TracksStep } from './tracks-step';
import { STEPS, studio } from './visit';

/** The vinyl studio, in which an album becomes a record. */
export function VinylStudio() {
  const begun = useLive(draft);
  const album = begun && albumFor(begun);
  if (!begun || !album) return null;
  const made = asOfToday(begun);
  const at = studio.at(made);
  const { item, copies } = plan(made, album);
  return (
    <Wizard
      {...at}
      title="Vinyl Studio"
      steps={STEPS}
      id="vinyl-scroll"
      sums={<Sums made={made} album={album} />}
      onSums={() => openSheet('This pressing', Account)}
      next={nextText(at.step, made, copies)}
    >
      {at.step !== 2 && <DiscPreview look={item} cover={item.designImg ?? null} name={item.name} />}
      {at.step === 1 && <EditionStep made={made} album={album} />}
      {at.step === 2 && <TracksStep made={made} album={album} />}
      {at.step === 3 && <PressStep made={made} album={album} />}
    </Wizard>
  );
}

function nextText(step: number, made: VinylDraft, copies: number): string {
  if (step === 1) return 'Build physical tracklist';
  if (step === 2) return 'Plan manufacturing';
  return sentence`Press ${formatNumber(copies)} for $${formatNumber(pressingPrice(made, copies).cash)}`;
}

interface StepProps {
  made: VinylDraft;
  album: Project;
}

function Sums({ made, album }: StepProps) {
  const { copies, price } = plan(made, album);
  const { cash } = pressingPrice(made, copies);
  const sums = [
    ['Pressing', `$${formatNumber(cash)}`],
    ['Price', `$${price}`],
    ['Potential gross', formatMoney(copies * price)],
  ] as const;
  return (
    <>
      {sums.map(([label, figure], place) => (
        <span key={label} class={place === 2 ? 'ml-auto text-right' : ''}>
          <span class="small block">{label}</span>
          <span
            class={`figure mt-1.5 block text-[19px] ${place === 0 && cash > state.cash ? 'text-down' : ''}`}
          >
            {figure}
          </span>
        </span>
      ))}
    </>
  );
}

function Account() {
  const made = useLive(draft);
  const album = made && albumFor(made);
  if (!made || !album) return null;
  const { copies, price } = plan(made, album);
  const { cash } = pressingPrice(made, copies);
  return (
    <FactList
      facts={[
        ['Copies', formatNumber(copies)],
        ['Manufacturing', `$${formatNumber(cash)}`],
        ['Potential gross', `$${formatNumber(copies * price)}`],
      ]}
    />
  );
}
