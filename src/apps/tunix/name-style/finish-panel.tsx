/*
 * Shows the player's alignment, outline and shadow and sends each change to nameDraft, one field
 * at a time. The tabs and the shadow switch stand where lettering puts them, so they match the
 * drawn name even for fields that the style leaves out.
 */
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import type { TunixNameStyle } from '../record';
import { nameDraft } from './chosen-style';
import { lettering } from './lettering';
import { fontChoices } from './own-fonts';
import { SizeSlider, SwitchRow } from './tools';

/** What lies around the letters. */
export function FinishPanel({ style }: { style: TunixNameStyle }) {
  // With an empty style this gives 'center' and a shadow. Only a stored shadow of exactly false
  // turns it off, and then the softness slider goes too.
  const { align, hasShadow } = lettering(style, fontChoices());
  return (
    <>
      <SegmentedTabs
        label="Alignment"
        tabs={[
          ['left', inSense('Left', 'side')],
          ['center', 'Center'],
          ['right', 'Right'],
        ]}
        current={align}
        onChange={(side) => nameDraft.change({ align: side })}
      />
      {state.tunixUI === 'classic' && (
        <p class="small mt-2">
          Classic always has your name on the left. You'll only see a difference in Immersive.
        </p>
      )}
      <SizeSlider style={style} of="outline" label="Outline" />
      <SwitchRow label="Drop shadow" isOn={hasShadow} onChange={(shadow) => nameDraft.change({ shadow })} />
      {hasShadow && <SizeSlider style={style} of="shadowBlur" label="Shadow softness" />}
    </>
  );
}
