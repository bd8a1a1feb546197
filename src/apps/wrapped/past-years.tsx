import { state } from '../../core/state';
import { ScreenHeader } from '../../ui/screen-header';
import { openWrap } from './its-year';

export function PastYears() {
  return (
    <>
      <ScreenHeader title="Past years" />
      {state.yearWraps.map(({ year }) => (
        <button key={year} type="button" onClick={() => openWrap(year)}>
          {year}
        </button>
      ))}
    </>
  );
}
