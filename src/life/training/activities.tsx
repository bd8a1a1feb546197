import { energyText } from '../../core/energy';
import { Icon } from '../../ui/icon';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { performAction } from './training';

/** What costs nothing but energy. */
export function Activities() {
  return (
    <div class="flex h-full flex-col">
      <ScreenHeader
        title="Activities"
        trailing={
          <span class="rounded-full bg-riser px-2.5 py-1.5 font-bold text-ink">
            <Icon name="bolt" /> <span id="act-energy-disp">{energyText()}</span>
          </span>
        }
      />
      <div class="min-h-0 flex-1 overflow-y-auto px-edge pb-[max(env(safe-area-inset-bottom),28px)]">
        <SectionTitle title="Career Growth" />
        <div class="card py-1">
          <SheetRow
            icon="microphone"
            value="Vocal Lesson"
            line="Cost: Free • -20 NRG"
            trailing={<b class="text-up">+Skill</b>}
            onClick={() => performAction('practice')}
          />
          <SheetRow
            icon="tower-broadcast"
            value="Livestream"
            line="Cost: Free • -10 NRG"
            trailing={<b class="text-up">+Fans</b>}
            onClick={() => performAction('social')}
          />
        </div>
      </div>
    </div>
  );
}
