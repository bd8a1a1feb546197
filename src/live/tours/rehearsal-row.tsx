/*
 * Draws a row that shows the rehearsal level and price, and opens a question before anything is
 * paid. The show passed in must be the one that rehearse will pick from the state: the active
 * tour, or else the draft.
 */
import { checkPrice, effort, inDollars, inOneLine, inShort, whyNotPay } from '../../common/price';
import { whyNot } from '../../core/refusal';
import { confirmSheet } from '../../shell/overlays/question';
import { SheetRow } from '../../ui/sheet-row';
import { checkRehearsal, type Rehearsed, rehearsalPrice, rehearse } from './rehearsal';

/** Lets the player rehearse, for a tour or for a plan. It is the only thing that is paid during planning. */
export function RehearsalRow({ show }: { show: Rehearsed }) {
  // The price grows with the lineup: two acts make it 5,000 + 2 * 1,000 = $7,000.
  const price = rehearsalPrice(show);
  const ask = () => {
    checkRehearsal(show);
    checkPrice(price);
    confirmSheet(
      `${inOneLine(inDollars(price), effort(10))}. Each level adds 3 review points, up to 9. One session per game week.`,
      rehearse,
      { title: 'Rehearse your show', yesLabel: 'Book rehearsal', noLabel: 'Not now', danger: false },
    );
  };
  // A refused rehearsal is named before a lack of means.
  return (
    <SheetRow
      icon="people-group"
      value={`Rehearse show (${show.rehearsalLevel}/3)`}
      line={`${inShort(price)} · Better reviews every night`}
      obstacle={whyNot(() => checkRehearsal(show)) ?? whyNotPay(price)}
      onClick={ask}
    />
  );
}
