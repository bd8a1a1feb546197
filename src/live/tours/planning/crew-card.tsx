import { inOneLine } from '../../../common/price';
import { formatCompact, formatMoney, withSign } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { FigureTile } from '../../../ui/figure-tile';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { changePlan, type TourDraft } from '../draft/draft';
import { crewOf, type WithCrew } from './crew-worth';

const inPercent = (share: number): string => `${Math.round(100 * share)}%`;

/** What a crew member adds, in a few words. */
const worthInWords = ({ score, fans, trouble }: WithCrew): string =>
  inOneLine(
    score > 0 ? sentence`+${score} score` : '',
    fans > 0 ? sentence`+${formatCompact(fans)} fans` : '',
    trouble < 0 ? sentence`${withSign(trouble, inPercent)} accidents` : '',
  );

/** Lets the player hire a crew. The sums at the bottom only include its wages, so this shows what it is good for. */
export function CrewCard({ plan }: { plan: TourDraft }) {
  const { staff } = plan;
  const { score, fans, trouble, roles } = crewOf(plan);
  const hire = (role: string, isHired: boolean) =>
    changePlan({ staff: isHired ? [...staff, role] : staff.filter((each) => each !== role) });
  return (
    <>
      <SectionTitle title="Crew" aside="per night" />
      <div class="grid grid-cols-3 gap-2 pb-2">
        <FigureTile label="Live score" figure={score} note="of 100" />
        <FigureTile label="New fans" figure={formatCompact(fans)} note="on this tour" />
        <FigureTile label="Accidents" figure={inPercent(trouble)} note="of the nights" />
      </div>
      <div class="card py-1">
        {roles.map(({ id, name, cost, effect, worth }) => (
          <SheetRow
            key={id}
            value={name}
            line={
              <>
                {formatMoney(cost)} · <span class="text-up">{worthInWords(worth)}</span>
                <span class="block">{effect}</span>
              </>
            }
            trailing={
              <Switch label={name} isOn={staff.includes(id)} onChange={(isHired) => hire(id, isHired)} />
            }
          />
        ))}
      </div>
    </>
  );
}
