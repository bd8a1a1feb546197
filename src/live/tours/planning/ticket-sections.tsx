/*
 * Edits ticket sections as rows with number fields, and writes the whole list back to the plan
 * after each change. The rows hold no state, so they depend on the sections passed in being
 * current.
 */
import type { TicketSection } from '../../../core/record/tour';
import { NumberField } from '../../../ui/number-field';
import { Switch } from '../../../ui/switch';
import { changePlan } from '../draft/draft';

/** Lets the player change the sections of every venue, their shares of the seats and their prices. */
export function TicketSections({ sections }: { sections: readonly TicketSection[] }) {
  // Merges the given fields into the section with this id and reuses the other sections as they
  // are. The shares are not balanced here: with 60 and 40, raising the first to 70 sends 70 and 40
  // to changePlan. A field that reports no number is stored as 0.
  const change = (id: string, fields: Partial<TicketSection>) =>
    changePlan({
      ticketTiers: sections.map((section) => (section.id === id ? { ...section, ...fields } : section)),
    });
  return (
    <div class="card py-1">
      {sections.map(({ id, name, pct, price, enabled }) => (
        <section key={id} aria-label={name} class="border-line border-b py-3 last:border-0">
          <div class="flex items-center gap-3">
            <b class="min-w-0 flex-1 font-[640]">{name}</b>
            <Switch label={name} isOn={enabled} onChange={(isOn) => change(id, { enabled: isOn })} />
          </div>
          {enabled && (
            <div class="flex gap-3 pt-2 large-text:flex-col">
              <NumberField
                label="Seats (%)"
                allowsParts="thousandths"
                value={pct}
                onChange={(share) => change(id, { pct: share ?? 0 })}
              />
              <NumberField
                label="Price ($)"
                value={price}
                onChange={(dollars) => change(id, { price: dollars ?? 0 })}
              />
            </div>
          )}
        </section>
      ))}
    </div>
  );
}
