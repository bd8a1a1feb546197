import { withSign } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { SheetRow } from '../../../ui/sheet-row';
import { arrivalOf } from '../comeback/arrival';
import { comebackGain, howMissed, USUAL_COMEBACK, weeksOfWelcome } from '../comeback/comeback';

interface ComebackForecastProps {
  title: string;
  /** The length of the break at that time. */
  weeksAway: number;
  week?: number;
  /** The share of the anticipation that is left. */
  kept?: number;
}

/** The expected effect of a comeback after this break. */
export function ComebackForecast({ title, weeksAway, week = state.week, kept = 1 }: ComebackForecastProps) {
  const { fans, buzz } = comebackGain(USUAL_COMEBACK, weeksAway, week);
  const { streams } = arrivalOf({ ...USUAL_COMEBACK, anticipation: kept * howMissed(week) });
  const share = Math.round(100 * streams);
  const weeks = weeksOfWelcome(USUAL_COMEBACK, weeksAway);
  const gain = sentence`${withSign(fans)} fans · ${withSign(buzz)} buzz · debut streams ${withSign(share)}% for ${weeks} weeks`;
  return <SheetRow icon="bolt" value={title} line={buzz > 0 ? gain : 'No one is waiting for you yet'} />;
}
