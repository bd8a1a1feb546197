/*
 * Draws one switch per crew role, and writes the player's choice back to the plan as a list of
 * role ids.
 */
import { formatMoney } from '../../../core/format';
import { TOUR_STAFF_ROLES } from '../../../data/tours';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { changePlan, type TourDraft } from '../draft/draft';

/** Lets the player hire a crew. */
export function CrewCard({ plan: { staff } }: { plan: TourDraft }) {
  // Builds a new list and leaves the plan's own alone. With `tech` hired, adding `manager` gives
  // both in that order, and dismissing `tech` then leaves `manager`.
  const hire = (role: string, isHired: boolean) =>
    changePlan({ staff: isHired ? [...staff, role] : staff.filter((each) => each !== role) });
  return (
    <>
      <SectionTitle title="Crew" aside="per night" />
      <div class="card py-1">
        {TOUR_STAFF_ROLES.map(({ id, name, cost, effect }) => (
          <SheetRow
            key={id}
            value={name}
            line={`${formatMoney(cost)} · ${effect}`}
            trailing={
              <Switch label={name} isOn={staff.includes(id)} onChange={(isHired) => hire(id, isHired)} />
            }
          />
        ))}
      </div>
    </>
  );
}
