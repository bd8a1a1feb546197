/*
 * Lets the player look over a break of one type before it starts: its weeks, the commitments in
 * the way, the public statement and the restrictions. The chosen statement lives only in this
 * sheet until the player confirms, and closing the sheet drops it. Commitments are read again at
 * each drawing, and a blocking one disables the start button.
 */
import { useState } from 'preact/hooks';
import { CAREER_BREAKS } from '../../../common/career-breaks.data';
import type { BreakStatement, BreakType } from '../../../core/record/career-evolution';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { Chip } from '../../../ui/chip';
import { MainButton } from '../../../ui/main-button';
import { SectionTitle } from '../../../ui/section-title';
import { cvtConfirmCareerBreak, usualStatement } from '../breaks/break';
import { breakChecklist, isBusy } from '../breaks/commitments';
import { STATEMENTS } from '../breaks/statements.data';
import { weekName } from '../words';
import { Restrictions } from './restrictions';

export function BreakPlanner({ type }: { type: BreakType }) {
  // The usual statement for this type is only the first value. Later drawings keep what the player
  // chose, even if `type` were to change while the sheet stays open.
  const [statement, choose] = useState(usualStatement(type));
  const { weeks } = CAREER_BREAKS[type];
  const busy = isBusy();
  const start = () => {
    cvtConfirmCareerBreak(type, statement);
    closeBottomSheet();
  };
  // The schedule counts from the current week: 12 weeks from week 30 lead to week 42. In the
  // checklist, a commitment with nothing waiting is green in meaning and reads "Clear", one that
  // blocks gets the "down" colour, and one that waits without blocking gets the modest colour in
  // between.
  return (
    <div class="rests-first">
      <section class="card bg-riser">
        <p class="label">GAME-WEEK SCHEDULE</p>
        <p class="figure mt-2 text-[21px]">
          <span>{weekName(state.week)}</span> → <span>{weekName(state.week + weeks)}</span>
        </p>
        <p class="small mt-2">
          {sentence`${weeks} complete game weeks. Buzz remains frozen while energy recovers.`}
        </p>
      </section>
      <SectionTitle title="Pre-break checklist" />
      <ul>
        {breakChecklist().map(({ name, waits, blocks }) => (
          <li
            key={name}
            class="flex flex-wrap justify-between gap-x-3 border-line border-b py-2.5 text-[14px] last:border-0"
          >
            {name}
            <b class={!waits ? 'text-up' : blocks ? 'text-down' : 'text-verdict-modest'}>
              {waits ?? inSense('Clear', 'nothing planned')}
            </b>
          </li>
        ))}
      </ul>
      <SectionTitle title="Public statement" />
      <div class="flex flex-wrap gap-2">
        {(Object.keys(STATEMENTS) as BreakStatement[]).map((id) => (
          <Chip key={id} isOn={id === statement} onClick={() => choose(id)}>
            {STATEMENTS[id].name}
          </Chip>
        ))}
      </div>
      <SectionTitle title="Activity restrictions" />
      <Restrictions type={type} />
      <div class="sheet-dock">
        <MainButton disabled={busy} onClick={start}>
          {busy ? 'FINISH BLOCKING COMMITMENTS' : `START ${weeks}-WEEK BREAK`}
        </MainButton>
      </div>
    </div>
  );
}
