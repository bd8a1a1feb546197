/*
 * Offers the label's press services as rows in a modal. The wording comes from SERVICES, the price
 * from pressPrice, and a click hands the service's key to useLabelPR and then closes the modal.
 */
import { whyNotPay } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import { closeModal } from '../../../shell/overlays/modal';
import { SheetRow } from '../../../ui/sheet-row';
import { type PressService, pressPrice, useLabelPR } from '../services';

/**
 * The effects named in these lines are plain text and aren't calculated, so they have to be kept
 * in step with what useLabelPR does.
 */
const SERVICES: readonly { service: PressService; icon: string; name: string; line: string }[] = [
  {
    service: 'press',
    icon: 'newspaper',
    name: 'Press Release Blast',
    line: 'Push a label-approved narrative to music blogs and press outlets. Buzz +500, Relationship +5.',
  },
  {
    service: 'crisis',
    icon: 'shield-halved',
    name: 'Crisis Management',
    line: 'Neutralise negative press. Restores Relationship +15 if it has fallen below 60.',
  },
  {
    service: 'interview',
    icon: 'microphone',
    name: 'Arranged Interview',
    line: 'Label books a major interview slot. Buzz +200, Trust +5.',
  },
];

/** Services of the label's press office, for a price. */
export function PressOffice() {
  return (
    <>
      <p class="text-[14px]">
        The label's PR team can manage your public image. Each service has a cost and affects your
        relationship and buzz.
      </p>
      <div class="mt-2 text-ink">
        {SERVICES.map(({ service, icon, name, line }) => {
          // The whole price goes to whyNotPay to find an obstacle, while the row displays only its
          // cash part.
          const price = pressPrice(service);
          return (
            <SheetRow
              key={service}
              icon={icon}
              value={name}
              line={line}
              obstacle={whyNotPay(price)}
              trailing={formatMoney(price.cash)}
              onClick={() => {
                // An ordinary function despite the "use" prefix: it runs inside a click handler,
                // where a hook couldn't be called.
                useLabelPR(service);
                // Closes whatever the call returned, as its result isn't looked at.
                closeModal();
              }}
            />
          );
        })}
      </div>
    </>
  );
}
