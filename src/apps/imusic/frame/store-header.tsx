import { ScreenHeader } from '../../../ui/screen-header';
import { visit } from '../way';
import css from './frame.module.css';

/** The top of the store's main pages, with the way to the charts. */
export const StoreHeader = ({ title = 'iMusic', isChart }: { title?: string; isChart?: boolean }) => (
  <ScreenHeader
    title={<span class={css.name}>{title}</span>}
    trailing={
      !isChart && (
        <button type="button" class={`finger ${css.charts}`} onClick={() => visit('charts')}>
          Charts
        </button>
      )
    }
  />
);
